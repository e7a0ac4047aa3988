namespace LanternMarch.UserData;

/// <summary>The player's rebirths, and standing in duels.</summary>
public class PlayInfo : IUserData
{
    const int StartRankPoint = 1000;

    /// <summary>When the last rebirth was, in milliseconds since 1970.</summary>
    public long samTime;

    public int totalSamCount;

    /// <summary>What all rebirths have brought.</summary>
    public BigNum totalEssence;

    /// <summary>Duels won in a row.</summary>
    public int pvpWinStack;

    public int pvpRankPoint;

    public void SetSamsaraInfo(int samCount, long samTime, BigNum totEssence)
    {
        totalSamCount = samCount;
        this.samTime = samTime;
        totalEssence = totEssence;
    }

    public TimeSpan GetTimeSinceLastSamsara() => TimeSvr.Now - ConvertJsTime.ToDateTime(samTime);

    public void Copy(IUserData data)
    {
        var other = (PlayInfo)data;
        SetSamsaraInfo(other.totalSamCount, other.samTime, other.totalEssence);
        (pvpWinStack, pvpRankPoint) = (other.pvpWinStack, other.pvpRankPoint);
    }

    public void Init()
    {
        SetEmptyData();
        samTime = TimeSvr.NowJs;
    }

    public void SetStartData() => Init();

    public void SetEmptyData()
    {
        SetSamsaraInfo(0, 0, 0);
        pvpWinStack = 0;
        pvpRankPoint = StartRankPoint;
    }
}
