using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Playthrough;

/// <summary>
/// Somebody who watches all the time, and presses what lights up: levels whenever he can pay them, and every few seconds one other thing.
/// He does what the guide asks first.
/// </summary>
sealed partial class Player
{
    /// <summary>Until he has found and pressed the next button, in seconds.</summary>
    const double Pace = 6;

    readonly double lanternWorth;
    double idleAt;

    public Player(LongGame game, double lanternWorth, int duels)
    {
        this.lanternWorth = lanternWorth;
        game.Started += () =>
        {
            Broadcaster.EnableListener(Constant.EVENT.SAMSARA_RESULT, SetOut);
            Broadcaster.EnableListener(Constant.EVENT.SAMSARA_RESULT, () => game.Post(TicketKind.pvp, duels));
            (idleAt, bestAt) = (0, 0);
        };
    }

    static UserDataCore Record => UserDataMan.data;
    static StageInfo Run => Record.stageInfo;

    /// <summary>Called every second.</summary>
    public void Look()
    {
        if (Logic_Samsara.In.isSamsaraProcessing || Fight()) return;
        while (Raise()) { }
        Logic_Fever.In.UseFever();
        if (Time.Now < idleAt) return;
        if (FollowGuide() || LookAround()) idleAt = Time.Now + Pace;
    }

    bool Raise() => Logic_GameNormalPlay.In.HunterSoulLvUp(Wish(), 1) > 0;

    /// <summary>Whom the guide names; else the lantern bearer, while she isn't too dear for him, and then the weakest.</summary>
    string Wish()
    {
        var marching = Record.hPresets.GetPreset(Run.theme)!;
        if (Guide is { conditionKind: ConditionKind.soulLv } wish && marching.Contains(wish.target)) return wish.target;
        var weakest = marching.Where(Hunters.CanCombat).MinBy(Record.hunters.GetSoulLv)!;
        return PriceOf(Hunters.bringer) <= lanternWorth * PriceOf(weakest) ? Hunters.bringer : weakest;
    }

    static double PriceOf(string hunter) => Logic_UserTeam.In.GetHunterSoulLvUpCost(hunter, Record.hunters.GetSoulLv(hunter));

    static bool IsOpen(Unlock.UnlockID id) => UnlockMan.In.IsUnlocked(id);
}
