using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Playthrough;

/// <summary>
/// Somebody who presses what lights up while he looks: levels whenever he can pay them, and every few seconds one other thing. He does
/// what the guide asks first.
/// </summary>
sealed partial class Player
{
    /// <summary>How many seconds the player needs to find and press the next button.</summary>
    const double Pace = 6;

    readonly LongGame game;
    readonly PlayStyle style;
    double idleAt;

    public Player(LongGame game, PlayStyle style)
    {
        (this.game, this.style) = (game, style);
        game.Started += () =>
        {
            Broadcaster.EnableListener(Constant.EVENT.SAMSARA_RESULT, SetOut);
            Broadcaster.EnableListener(Constant.EVENT.SAMSARA_RESULT, () => game.Post(TicketKind.pvp, style.Duels));
            (idleAt, bestAt) = (0, 0);
        };
    }

    static UserDataCore Record => UserDataMan.data;
    static StageInfo Run => Record.stageInfo;

    /// <summary>Called every second.</summary>
    public void Look()
    {
        if (Logic_Samsara.In.isSamsaraProcessing || Fight()) return;
        SeeProgress();
        if (IsLooking) AppMan.In.SetLastInputTs();
        if (!IsLooking && UserBuffMan.In.RemainTime(UserBuff.autoLv) <= 0) return;
        while (Raise()) { }
        if (!IsLooking) return;
        Logic_Fever.In.UseFever();
        if (Time.Now < idleAt) return;
        idleAt = Time.Now + Pace;
        if (!FollowGuide()) LookAround();
    }

    bool Raise() => Logic_GameNormalPlay.In.HunterSoulLvUp(ChooseWhomToRaise(), 1) > 0;

    /// <summary>The hunter whom the guide names; else the lantern bearer, while she isn't too dear for him, and then the weakest.</summary>
    string ChooseWhomToRaise()
    {
        var marching = Record.hPresets.GetPreset(Run.theme)!;
        if (Guide is { conditionKind: ConditionKind.soulLv } wish && marching.Contains(wish.target)) return wish.target;
        var weakest = marching.Where(Hunters.CanCombat).MinBy(Record.hunters.GetSoulLv)!;
        return PriceOf(Hunters.bringer) <= style.LanternWorth * PriceOf(weakest) ? Hunters.bringer : weakest;
    }

    static double PriceOf(string hunter) => Logic_UserTeam.In.GetHunterSoulLvUpCost(hunter, Record.hunters.GetSoulLv(hunter));

    static bool IsOpen(Unlock.UnlockID id) => UnlockMan.In.IsUnlocked(id);
}
