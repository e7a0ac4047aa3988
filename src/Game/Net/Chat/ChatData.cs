using System.Text.Json;

namespace LanternMarch.Network.Chat;

/// <summary>A chat message with its author and his team.</summary>
public sealed class ChatData
{
    /// <summary>The author's id at the backend.</summary>
    public string uid = "";

    /// <summary>The team's name and emblem, as they were then.</summary>
    public string title = "", emblem = "";

    /// <summary>Always empty, as there are no guilds yet.</summary>
    public string guild = "";

    public string msg = "";

    /// <summary>Null for a text that can't be read.</summary>
    public static ChatData? ParseFrom(string json)
    {
        if (json == "") return null;
        try { return PacketJson.Read<ChatData>(json); }
        catch (JsonException e)
        {
            Journal.Error($"{ChatMan.ChatLogPrefix} Exception occured! - {e.Message}\nJson: {json}");
            return null;
        }
    }
}
