using LanternMarch.DirizuroCommon;
using LanternMarch.Network.Packet;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>The march counts as going on while the player is away. He gets its gains at his return, and once more for jewels.</summary>
public sealed partial class Logic_OfflineMode : SingletonMono<Logic_OfflineMode>, ILoggable
{
    /// <summary>The last absence that was rewarded, and the stage from which the hunters marched on: the player may double it.</summary>
    (int stage, LoginCache absence)? last;

    static UserDataCore Record => UserDataMan.data;

    public string LogPrefix() => Dbg.Prefix("Offline");

    protected override void OnAwake() => AppMan.AddSleepOutHandler(OnReturn);

    protected override void OnEnable() => this.Hear(EVENT.STAGE_START, TakeOwed);

    public static double GetOfflineStagePerMin() => GetOfflineStagePerMin(Logic_UserTeam.In.userTeam.teamStat);
    public static double GetOfflineStagePerSec() => GetOfflineStagePerSec(Logic_UserTeam.In.userTeam.teamStat);

    /// <summary>
    /// Asks for the reward if one is due. If true, the march begins with the reply, and a popup tells the gains; else the caller begins it.
    /// </summary>
    public bool CheckAndTakeOfflineReward()
    {
        if (IField.In is { isMarching: false }) return false;
        // The title, the gates or a duel may have stood open for hours.
        if (Client.In.isAway) LocalData.data.loginCache.SaveTimeOn();
        Client.In.isAway = false;
        var absence = new LoginCache(LocalData.data.loginCache);
        // The clock may have been set back since.
        absence.ClampDates(TimeSvr.NowJs);
        if (!absence.CheckOfflineReward()) return false;
        last = null;
        if (Record.stageInfo.GetMaxStage() == 0) return false;
        var from = Math.Max(1, Record.stageInfo.stage);
        Client.In.ClaimOfflineReward(OfflineRewardKind.x1, from, absence)?.AddWaiter((_, _, data) =>
        {
            var res = (ClaimOffRes)data!;
            last = (from, absence);
            Take(res);
            MarchOn();
            Logic_Network.Tell(EVENT.REFRESH_UI);
            UIID.Pop_OfflineModeReward.Open(new OfflineReward(
                absence.CalcTermSec(), absence.Calc2xRewardCost(), from, res.stage, res.warp, res.soul, new(res.items ?? [])));
        }, isModal: true);
        return true;
    }

    /// <summary>Gives the same reward once more, for jewels. The caller has checked that the player can pay.</summary>
    public void TakeOfflineReward2X()
    {
        if (last is not var (from, absence)) return;
        last = null;
        Client.In.ClaimOfflineReward(OfflineRewardKind.x2, from, absence)?.AddWaiter((_, _, res) =>
        {
            Record.Pay(AssetKind.jewel, absence.Calc2xRewardCost());
            if (Take((ClaimOffRes)res!)) MarchOn();
            Logic_Network.Tell(EVENT.REFRESH_UI);
        }, isModal: true);
    }

    void OnReturn(AppMan.SleepRec rec)
    {
        if (!Client.AllReady) return;
        LocalData.data.loginCache.SaveTimeOn();
        LocalData.data.SaveAll();
        Client.In.isAway |= LocalData.data.loginCache.CheckOfflineReward();
        if (rec.Ignorable(AppMan.SleepRec.IGNORABLE_DURATION_SEC)) return;
        CheckAndTakeOfflineReward();
        QuestMan.In.CheckResetDailyQuest();
    }

    /// <summary>
    /// An absence that ended while no march was on, in a duel, the dungeon or a rebirth, is rewarded once one is; one that ended in the
    /// options, an ad or a purchase, with the next stage.
    /// </summary>
    void TakeOwed()
    {
        if (Client.In.isAway) CheckAndTakeOfflineReward();
    }

    /// <summary>Begins the stage that was reached, unless a rebirth or another fight has begun meanwhile.</summary>
    static void MarchOn()
    {
        if (IField.In is { isMarching: true } field) field.Begin(GAME_MODE.Normal);
    }

    /// <summary>Takes the gains over into the record. True if the hunters reached a higher stage.</summary>
    static bool Take(ClaimOffRes res)
    {
        Record.stageInfo.AddSoul(res.soul);
        Record.boxes.AddVals(res.items ?? []);
        if (res.stage <= Record.stageInfo.stage) return false;
        Record.stageInfo.MoveStage(res.stage);
        return true;
    }
}

/// <summary>
/// What an absence brought. cost is the price in jewels for the same again, jumpStage the stage reached, and warpAmount the number of
/// stages gained.
/// </summary>
public sealed record OfflineReward(int seconds, int cost, int beforeStage, int jumpStage, int warpAmount, BigNum soul, DicInt boxes);
