using LanternMarch.Network;
using LanternMarch.Network.Chat;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The newest line of the chat along the stage's lower edge, and the way to all others.</summary>
public sealed class ChatButton : Button
{
    Label txtName, txtChat;

    protected override void Build()
    {
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Kit.Sprite("chat_strip"), false));
        // Two labels: one alone would need tags for its two colours, and then read tags in what players write, too.
        this.Still().Size(640, 36).With(
            Kit.Icon("chat", 20).At(Align.Left, 16),
            Row(gap: 6).At(Align.Left, 44).With(txtName = Label("", Theme.Body.In(Theme.Ice)), txtChat = Label("", Theme.Body).OneLine().Width(440)),
            // Its right half lies close below the hunters' faces: whoever just missed one would open the chat.
            Area().Dock(Align.Left, 300).Also<Rect, TouchArea>());
        txtName.TakesTags = txtChat.TakesTags = false;
        Clicked += OnClickBtn;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowRecent();
        ChatMan.In.events.AddListener<ChatData>(ChatMan.Event.NewMessage, SetChatMessage);
        ChatMan.In.events.AddListener(ChatMan.Event.RefreshBlockList, ShowRecent);
        ChatMan.In.events.AddListener<string>(ChatMan.Event.ChangeChannel, EnterChannel);
    }

    protected override void OnDisable()
    {
        ChatMan.In.events.RemoveListener<ChatData>(ChatMan.Event.NewMessage, SetChatMessage);
        ChatMan.In.events.RemoveListener(ChatMan.Event.RefreshBlockList, ShowRecent);
        ChatMan.In.events.RemoveListener<string>(ChatMan.Event.ChangeChannel, EnterChannel);
        base.OnDisable();
    }

    void EnterChannel(string channel) => ShowRecent();

    void ShowRecent()
    {
        if (ChatMan.In.GetChatDataRecent() is { } recent) SetChatMessage(recent);
        else txtName.Text = txtChat.Text = "";
    }

    public void SetChatMessage(ChatData data) => (txtName.Text, txtChat.Text) = ($"{data.title}:", data.msg);

    /// <summary>Only a procession with a name can chat, so one without is sent to choose it.</summary>
    public static void OnClickBtn()
    {
        if (!UserDataMan.data.teamInfo.HasTeamName()) UIID.Pop_TeamName.Open();
        else if (!UIID.Pop_Chatting.IsOpened()) UIID.Pop_Chatting.Open();
    }
}
