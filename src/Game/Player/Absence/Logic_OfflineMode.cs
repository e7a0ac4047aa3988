using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>Play counts as going on while the player is away: he is paid for it when he comes back, and once more for jewels.</summary>
public sealed partial class Logic_OfflineMode : SingletonMono<Logic_OfflineMode>, ILoggable
{
    // Of the last reward, for the second one.
    int _reqOfflineStage;
    LoginCache? _reqOfflineTime;

    static UserDataCore Record => UserDataMan.data;

    public string LogPrefix() => Dbg.Prefix("Offline");

    public static double GetOfflineStagePerMin() => GetOfflineStagePerMin(Logic_UserTeam.In.userTeam.teamStat);
    public static double GetOfflineStagePerSec() => GetOfflineStagePerSec(Logic_UserTeam.In.userTeam.teamStat);

    /// <summary>
    /// Asks for the reward if one is due. Then the field begins, and the popup opens, with the reply; else it is the caller who begins.
    /// </summary>
    public bool CheckAndTakeOfflineReward()
    {
        (_reqOfflineStage, _reqOfflineTime) = (0, null);
        var absence = LocalData.data.loginCache;
        if (Record.stageInfo.GetMaxStage() == 0 || !absence.CheckOfflineReward()) return false;
        (_reqOfflineStage, _reqOfflineTime) = (Math.Max(1, Record.stageInfo.stage), new(absence));
        Client.In.ClaimOfflineReward(OfflineRewardKind.x1, _reqOfflineStage, _reqOfflineTime)?
            .AddWaiter((_, _, res) => OnReward((ClaimOffRes)res!), isModal: true);
        return true;
    }

    /// <summary>The same reward once more. Whoever asks has seen that the player can pay.</summary>
    public void TakeOfflineReward2X()
    {
        if (_reqOfflineTime is not { } absence) return;
        Client.In.ClaimOfflineReward(OfflineRewardKind.x2, _reqOfflineStage, absence)?.AddWaiter((_, _, res) =>
        {
            var hasMoved = Take((ClaimOffRes)res!);
            Record.Pay(AssetKind.jewel, absence.Calc2xRewardCost());
            if (hasMoved) IField.In?.Begin(GAME_MODE.Normal);
            Logic_Network.Tell(EVENT.REFRESH_UI);
        }, isModal: true);
        _reqOfflineTime = null;
    }

    void OnReward(ClaimOffRes res)
    {
        Take(res);
        IField.In?.Begin(GAME_MODE.Normal);
        Logic_Network.Tell(EVENT.REFRESH_UI);
        UIID.Pop_OfflineModeReward.Open(new OfflineReward(
            _reqOfflineTime!.Calc2xRewardCost(), _reqOfflineStage, res.stage, res.warp, res.soul, new(res.items ?? [])));
    }

    /// <summary>True if the hunters came further.</summary>
    static bool Take(ClaimOffRes res)
    {
        Record.stageInfo.AddSoul(res.soul);
        Record.boxes.AddVals(res.items ?? []);
        if (res.stage <= Record.stageInfo.stage) return false;
        Record.stageInfo.MoveStage(res.stage);
        return true;
    }
}

/// <summary>What an absence brought: jewels for as much again, the stages before and after, their difference, souls and boxes.</summary>
public sealed record OfflineReward(int cost, int beforeStage, int jumpStage, int warpAmount, BigNum soul, DicInt boxes);
