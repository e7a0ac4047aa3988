namespace LanternMarch.Network.Packet;

public sealed class PostQuestsReq : ReqData
{
    public sealed class Progress
    {
        public int v;
    }

    public Dictionary<string, Progress> qs = [];
}

public sealed class PostQuestsRes : ResData;

public sealed class ClaimQuestsReq : ReqData
{
    /// <summary>How many steps of each quest are claimed.</summary>
    public DicInt qs = [];

    /// <summary>The reward. The backend works it out itself, and doesn't trust this.</summary>
    public RewardBox rb = new();

    /// <summary>The sections that the reward changes. Neither here nor in other requests are they read.</summary>
    public HashSet<string> hints = [];
}

public sealed class ClaimQuestsRes : ResData;

public sealed class ResetDailyQuestReq : ReqData
{
    /// <summary>All daily quests.</summary>
    public List<string> qs = [];
}

public sealed class ResetDailyQuestRes : ResData
{
    public long ts;
}
