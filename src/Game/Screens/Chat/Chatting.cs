/*
 * Runs the chat window while it is open. OnOpen subscribes to ChatMan and draws the current
 * channel, and OnClose takes the same handlers off again. New messages, a changed block list and a
 * changed channel all lead to InitChatList, which redraws the whole history instead of adding
 * single lines. Typed text goes out through OnInputMessage.
 */
using LanternMarch.Network;
using LanternMarch.Network.Chat;
using LanternMarch.UIData;

namespace LanternMarch.UI;

/// <summary>
/// The chat: the newest lines of a channel, and beside them all channels, the blocked users, or the author of a touched line.
/// </summary>
public sealed partial class Chatting : UIObject
{
    const float SecondsToLatest = 0.2f;

    static ChatMan Chat => ChatMan.In;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        AppMan.AddSleepInHandler(OnSleepIn);
        Chat.events.AddListener<ChatData>(ChatMan.Event.NewMessage, AddMessage);
        Chat.events.AddListener(ChatMan.Event.RefreshBlockList, InitChatList);
        Chat.events.AddListener<string>(ChatMan.Event.ChangeChannel, EnterChannel);
        CondiMan.BroadCastForGuideQuestUI("chat", activatedOnly: true);
        // There may be no current channel yet, so the id can be null here.
        EnterChannel(Chat.curChannel?.chId);
    }

    public override void OnClose()
    {
        AppMan.RemoveSleepInHandler(OnSleepIn);
        Chat.events.RemoveListener<ChatData>(ChatMan.Event.NewMessage, AddMessage);
        Chat.events.RemoveListener(ChatMan.Event.RefreshBlockList, InitChatList);
        Chat.events.RemoveListener<string>(ChatMan.Event.ChangeChannel, EnterChannel);
        base.OnClose();
    }

    public void EnterChannel(string? channel)
    {
        SetChannelName(channel);
        InitChatList();
    }

    public void SetChannelName(string? channel) => frame.Title.Text = ChatMan.MakeChannelText(channel);

    public void InitChatList()
    {
        // Blocked authors are left out on each redraw, so unblocking someone brings back his lines
        // that are still in the history.
        var heard = Chat.GetChatHistory().Where(data => !Chat.CheckBlocked(data.uid));
        chattingItems.Show(heard, (ChattingItem item, ChatData data) =>
            item.SetData(data, data.uid == Chat.myUserId, chatUserDetail));
        silence.Object.SetActive(!heard.Any());
        scroll.ScrollTo(0, SecondsToLatest);
    }

    /// <summary>A channel that is entered brings twenty lines at once: they are drawn together.</summary>
    void AddMessage(ChatData data) => UIDataMan.In.PushSoon(DrawNew);

    void DrawNew()
    {
        // The draw is put off, and the window may have been closed by then.
        if (IsOpened()) InitChatList();
    }

    void OnInputMessage(string text)
    {
        text = text.Trim();
        // Blank input only clears the field and posts nothing. Longer text is cut to the limit. If
        // PostMsg returns false the text stays, so that the player can send it again.
        if (text == "" || Chat.PostMsg(text.Length > ChatMan.MAX_CHAT_MSG_LEN ? text[..ChatMan.MAX_CHAT_MSG_LEN] : text)) inputField.Text = "";
        else ShortMsg.Show(Kit.Say("Nobody hears you yet. Try again in a moment.", "아직 아무도 듣지 못합니다. 잠시 뒤에 다시 말해 주세요."));
        World.Current.Input.Focus(inputField);
    }

    void OnSleepIn(AppMan.SleepRec rec) => Close();
}
