using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>When the player came and went, for the reward of an absence. Times are milliseconds since 1970.</summary>
public sealed class LoginCache
{
    /// <summary>When the player started the game, or brought it back from the background.</summary>
    public long onTs;

    /// <summary>When the player was last here before that; 0 if he never was.</summary>
    public long offTs;

    public LoginCache()
    {
    }

    public LoginCache(LoginCache a) => (onTs, offTs) = (a.onTs, a.offTs);

    /// <summary>Without a time, now counts. serverOffTs is when the backend last saw the player, perhaps on another device.</summary>
    public void SaveTimeOn(long nowJs = 0, long serverOffTs = 0)
    {
        onTs = Resolve(nowJs);
        offTs = Math.Max(offTs, serverOffTs);
    }

    /// <summary>Without a time, now counts.</summary>
    public void SaveTimeOff(long nowJs = 0) => offTs = Resolve(nowJs);

    /// <summary>The absence in seconds.</summary>
    public int CalcTermSec() => offTs == 0 ? 0 : TimeTools.ToSec(onTs - offTs);

    public bool CheckOfflineReward() => CalcTermSec() > OfflineMode.GetMinSec();
    public int CalcOfflineDataIdx() => OfflineMode.FindDataIdx(CalcTermSec());
    public int Calc2xRewardCost() => OfflineMode.GetData(CalcOfflineDataIdx()).cost;

    /// <summary>Sets future times back to now. They come from a clock that was set wrong, and would hide each absence until then.</summary>
    public void ClampDates(long nowJs) => (onTs, offTs) = (Math.Min(onTs, nowJs), Math.Min(offTs, nowJs));

    static long Resolve(long nowJs) => nowJs > 0 ? nowJs : TimeSvr.NowJs;
}
