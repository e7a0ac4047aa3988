using System.Text.Json;

namespace LanternMarch.Network.Chat;

/// <summary>Something that somebody said, and for whom he marches.</summary>
public sealed class ChatData
{
    /// <summary>Who said it, as the backend knows him.</summary>
    public string uid = "";

    /// <summary>His procession's name and emblem, as they were then.</summary>
    public string title = "", emblem = "";

    /// <summary>There are none yet.</summary>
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
