namespace LanternMarch.Network.Packet;

public sealed class ClaimGiftReq : ReqData
{
    public sealed class Info
    {
        /// <summary>The name of a <see cref="Gift.Kind"/>.</summary>
        public string kind = "";

        /// <summary>The gift's record after the claim.</summary>
        public object? data;

        /// <summary>The id of the item box that the gift brings.</summary>
        public string? rw;

        /// <summary>Of an event, its id; of a present, a <see cref="Gift.Present.Param"/>.</summary>
        public object? param;

        /// <summary>For a gift that comes by mail: the milliseconds until the mail expires.</summary>
        public long? expiry;
    }

    public List<Info> infos = [];
    public HashSet<string> hints = [];
}

public sealed class ClaimGiftRes : ResData
{
    /// <summary>Some of the gifts came by mail.</summary>
    public bool? hasMail;

    /// <summary>The content of the gifts that came at once.</summary>
    public RewardBox? rb;
}

/// <summary>One gift that the player claims.</summary>
public sealed class ClaimGiftData
{
    public Gift.Kind kind;
    public object? param;
}

public sealed class ClaimMailsReq : ReqData
{
    /// <summary>Asks only for mails sent after this time.</summary>
    public long? ts;
}

public sealed class ClaimMailsRes : ResData
{
    public Dictionary<string, Mail> mails = [];
}

public sealed class ClaimMailRewardsReq : ReqData
{
    /// <summary>0 and 1 claim the mails named here. 2 then also deletes all mails that hold nothing more, but for notices.</summary>
    public int cmd;

    public List<string>? mails, posts, notices;
    public HashSet<string>? hints;
}

public sealed class ClaimMailRewardsRes : ResData
{
    public RewardBox rb = new();
}
