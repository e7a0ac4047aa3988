using System.Globalization;

namespace LanternMarch.Network.Chat;

// Chooses the channel that a player enters at first.
public sealed partial class Channels
{
    /// <summary>From this many channels on, no more are opened while one has room.</summary>
    public const int CHANNEL_NUMBER_MAX = 5;

    const int QuietEnough = 50, Full = 101;

    /// <summary>A quiet channel, or else a new one.</summary>
    public string GetAutoChannel()
    {
        if (FindChannel(QuietEnough) is { } quiet) return quiet;
        return channelCount >= CHANNEL_NUMBER_MAX && FindQuietestChannel() is { } least && channelStatus[least].Anlayse() < Full
            ? least : AddNewChannel();
    }

    public string? FindChannel(int limitPoint) => channelStatus.FirstOrDefault(channel => channel.Value.Anlayse() < limitPoint).Key;
    public string? FindQuietestChannel() => channelStatus.MinBy(channel => channel.Value.Anlayse()).Key;

    public string AddNewChannel()
    {
        var chId = ToChannelId(channelCount + 1);
        channelList.Add(chId);
        GetAddStatus(chId);
        return chId;
    }

    public int CalcMaxChannelNum() => Math.Max(0, channelStatus.Keys.Select(ToChannelNum).DefaultIfEmpty().Max());

    public static string ToChannelId(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>-1 for what is no number.</summary>
    public static int ToChannelNum(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : -1;
}
