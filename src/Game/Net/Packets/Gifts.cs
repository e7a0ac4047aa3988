namespace LanternMarch.Network.Packet;

public sealed class ClaimGiftReq : ReqData
{
    public sealed class Info
    {
        /// <summary>The name of a <see cref="Gift.Kind"/>.</summary>
        public string kind = "";

        /// <summary>The gift's record after the claim.</summary>
        public object? data;

        /// <summary>The box that it brings.</summary>
        public string? rw;

        /// <summary>Of an event, its id; of a present, a <see cref="Gift.Present.Param"/>.</summary>
        public object? param;

        /// <summary>How long the letter lives that brings it, in milliseconds.</summary>
        public long? expiry;
    }

    public List<Info> infos = [];
    public HashSet<string> hints = [];
}

public sealed class ClaimGiftRes : ResData
{
    /// <summary>Something came by mail.</summary>
    public bool? hasMail;

    /// <summary>What came at once.</summary>
    public RewardBox? rb;
}

/// <summary>What the player wants to claim.</summary>
public sealed class ClaimGiftData
{
    public Gift.Kind kind;
    public object? param;
}

public sealed class ClaimMailsReq : ReqData
{
    /// <summary>Only what was sent after this.</summary>
    public long? ts;
}

public sealed class ClaimMailsRes : ResData
{
    public Dictionary<string, Mail> mails = [];
}

public sealed class ClaimMailRewardsReq : ReqData
{
    /// <summary>0 for the letters named here, 1 for all but notices, 2 to drop these afterwards.</summary>
    public int cmd;

    public List<string>? mails, posts, notices;
    public HashSet<string>? hints;
}

public sealed class ClaimMailRewardsRes : ResData
{
    public RewardBox rb = new();
}
