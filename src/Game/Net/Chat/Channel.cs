using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch.Network.Chat;

public interface IChatHandler
{
    void HandleNewMessage(ChatData? data);
}

/// <summary>
/// The chat channel that the player is in; players read "lane". The backend keeps each message below "chat", its time below "chatkeys",
/// and the number of listeners below "chatusers".
/// </summary>
public sealed class Channel : ILoggable
{
    IDisposable? query;
    IChatHandler? chatHandler;

    public string chId { get; private set; } = "";

    public string LogPrefix() => ChatMan.ChatLogPrefix;

    /// <summary>The handler gets the last messages at once, and then each new one.</summary>
    public void Init(string chId, IChatHandler chatHandler)
    {
        (this.chId, this.chatHandler) = (chId, chatHandler);
        if (ChatMan.isForOnline)
        {
            query = FirebaseRtdb.In.WatchChildren($"chat/{chId}", ChatMan.MAX_CHAT_HISTORY, OnChildAdded);
            FirebaseRtdb.In.Add($"chatusers/{chId}", 1);
        }
        this.L("Enter Channel: {0}", chId);
    }

    public void Finish()
    {
        this.L("Close Channel: {0}", chId);
        chatHandler = null;
        if (query == null) return;
        FirebaseRtdb.In.Add($"chatusers/{chId}", -1);
        query.Dispose();
        query = null;
    }

    void OnChildAdded(string key, JsonElement line)
    {
        if (ChatData.ParseFrom($"{line}") is { } data) chatHandler?.HandleNewMessage(data);
    }

    public void PostMsg(string text)
    {
        if (text == "") return;
        var team = UserDataMan.data.teamInfo;
        var data = new ChatData { uid = ChatMan.In.myUserId, title = team.curTitle, emblem = team.curEmblem, msg = text };
        if (ChatCommand.IsCommand(text)) PostCommand(data);
        else
        {
            data.msg = TextFilterMan.In.Filter(text);
            PostMsg(data);
        }
    }

    /// <summary>Only sends the message. It is shown when it comes back from the backend, like everybody's.</summary>
    void PostMsg(ChatData data)
    {
        if (!ChatMan.isForOnline) return;
        var key = FirebaseRtdb.IssueNewKey;
        FirebaseRtdb.In.Set($"chat/{chId}/{key}", data);
        FirebaseRtdb.In.SetTime($"chatkeys/{chId}/{key}");
    }

    static void PostCommand(ChatData data)
    {
        if (AppMan.In.devMode) new ChatCommand(data).Run();
    }
}
