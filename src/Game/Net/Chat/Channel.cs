using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch.Network.Chat;

public interface IChatHandler
{
    void HandleNewMessage(ChatData? data);
}

/// <summary>
/// The lane that the player listens to. The backend keeps each line below "chat", the time of it below "chatkeys", and below "chatusers" how
/// many listen.
/// </summary>
public sealed class Channel : ILoggable
{
    IDisposable? query;
    IChatHandler? chatHandler;

    public string chId { get; private set; } = "";

    public string LogPrefix() => ChatMan.ChatLogPrefix;

    /// <summary>The handler gets the last lines first, and then each new one.</summary>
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

    /// <summary>The line comes back like everybody's.</summary>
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
