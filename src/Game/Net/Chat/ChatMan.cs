using LanternMarch.Network.Chat;

namespace LanternMarch.Network;

/// <summary>The chat: messages from the player's channel and to it. While the game is in the background, he is in none.</summary>
public sealed partial class ChatMan : Singleton<ChatMan>, IChatHandler, ILoggable
{
    public const int MAX_CHAT_HISTORY = 20, MAX_CHAT_MSG_LEN = 50;

    public enum Event
    {
        /// <summary>With the <see cref="ChatData"/>.</summary>
        NewMessage = 0,

        /// <summary>With his id and his name.</summary>
        BlockUser = 1,

        /// <summary>With his id.</summary>
        UnblockUser = 2,

        RefreshBlockList = 3,

        /// <summary>With the channel's id.</summary>
        ChangeChannel = 4,

        /// <summary>With the ids of all channels.</summary>
        ChannelList = 5,

        /// <summary>With the channel's id and how busy it is, from 0 to 100.</summary>
        ChannelBusy = 6,
    }

    readonly Queue<ChatData> chatHistory = [];
    bool isStarted;
    string curChannelId = "";

    public Messenger<Event> events { get; } = new();
    public Channels channels { get; } = new();
    public string myUserId { get; private set; } = "";

    /// <summary>The player is in a channel, or will be in it again when the game comes back from the background.</summary>
    public bool initialized { get; private set; }

    public Channel? curChannel => channels.curChannel;
    public static bool isForOnline => ServerMan.In.onlineSvrKind;

    public static string ChatLogPrefix => Dbg.Prefix("Svr", "Chat");
    public string LogPrefix() => ChatLogPrefix;

    ChatMan() { }

    /// <summary>Starts for somebody who signed in. Whoever listened before hears nothing any more.</summary>
    public void Init(string myUserId)
    {
        Finish();
        (this.myUserId, isStarted, blockedUsers) = (myUserId, true, null);
        events.RemoveInterimEvents();
        Task.WhenAll(channels.InitAsync(), QueryBlockListAsync()).WaitForResult(MakeReady, null);
        AppMan.AddSleepInHandler(OnSleepIn);
        AppMan.AddSleepOutHandler(OnSleepOut);
    }

    void MakeReady()
    {
        if (!isStarted || initialized || !channels.initialized || blockedUsers == null) return;
        ChangeChannel(channels.initialChannel);
        initialized = true;
    }

    public void Finish()
    {
        if (!isStarted) return;
        AppMan.RemoveSleepInHandler(OnSleepIn);
        AppMan.RemoveSleepOutHandler(OnSleepOut);
        channels.Finish();
        isStarted = initialized = false;
    }

    public void ChangeChannel(string chId)
    {
        Enter(chId);
        events.Broadcast(Event.ChangeChannel, chId);
    }

    void Enter(string chId)
    {
        chatHistory.Clear();
        channels.ChangeChannel(chId, this);
    }

    public void HandleNewMessage(ChatData? data)
    {
        if (data == null || CheckBlocked(data.uid)) return;
        while (chatHistory.Count >= MAX_CHAT_HISTORY) chatHistory.Dequeue();
        chatHistory.Enqueue(data);
        events.Broadcast(Event.NewMessage, data);
    }

    /// <summary>Sends a message to the present channel. False while there is none.</summary>
    public bool PostMsg(string msg)
    {
        if (!initialized || curChannel is not { } channel) return false;
        channel.PostMsg(msg);
        return true;
    }

    /// <summary>The oldest first.</summary>
    public IReadOnlyCollection<ChatData> GetChatHistory() => chatHistory;
    public ChatData? GetChatDataRecent() => chatHistory.LastOrDefault(data => !CheckBlocked(data.uid));

    public static string MakeChannelText(string? channelStr) => StringTools.ToLang(1015010) + channelStr;
    public string GetChannelText() => MakeChannelText(curChannel?.chId);

    /// <summary>Leaves the channel, so that the player doesn't count as a listener while he is away.</summary>
    void OnSleepIn(AppMan.SleepRec rec)
    {
        if (!initialized || !isForOnline) return;
        curChannelId = curChannel?.chId ?? "";
        channels.Finish();
    }

    /// <summary>Enters the channel again, which brings its last messages instead of all that were sent meanwhile.</summary>
    void OnSleepOut(AppMan.SleepRec rec)
    {
        if (initialized && isForOnline && curChannelId != "") Enter(curChannelId);
    }
}
