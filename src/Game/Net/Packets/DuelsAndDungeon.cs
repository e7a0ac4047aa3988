using LanternMarch.PVP;

namespace LanternMarch.Network.Packet;

// The dungeon, duels, and the tickets for both.

public sealed class DunEnterReq : ReqData
{
    /// <summary>True to go on after a defeat, for jewels.</summary>
    public bool relay;
}

public sealed class DunEnterRes : ResData;

/// <summary>Has the weapons that the next level brings drawn again, for a ticket.</summary>
public sealed class DunRewardReq : ReqData;

public sealed class DunRewardRes : ResData
{
    public List<UserData.Dungeon.Reward> rewards = [];
}

public sealed class DunResultReq : ReqData
{
    /// <summary>The level cleared.</summary>
    public int lv;
}

public sealed class DunResultRes : ResData
{
    /// <summary>The id of a box that the level brings beside weapons and stones, if it does.</summary>
    public string? itemBox;

    /// <summary>How many whetstones the level brings.</summary>
    public int stoneCnt;
}

public sealed class PvpEnterReq : ReqData
{
    public PvpData data = new();
}

public sealed class PvpEnterRes : ResData
{
    /// <summary>The opponent's team.</summary>
    public PvpData data = new();
}

public sealed class PvpResultReq : ReqData
{
    /// <summary>The name of a <see cref="PvpResultType"/>.</summary>
    public string result = "";
}

public sealed class PvpResultRes : ResData
{
    public int point;

    /// <summary>Duels won in a row.</summary>
    public int winStack;

    public string? itemBox, jewelBox;
}

public sealed class BuyTicketReq : ReqData
{
    /// <summary>The name of a <see cref="TicketKind"/>.</summary>
    public string kind = "";
    public int count;
}

public sealed class BuyTicketRes : ResData
{
    public string kind = "";
    public int count;
}
