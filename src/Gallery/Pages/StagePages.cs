/*
 * Sets up the march at several points of a player's progress. Each page hands its foes, stage,
 * record, souls, guide step and team to March, which connects a player shaped by Grow, then opens
 * the field, the team, the foes and the mode, and returns the stage screen. Pages that need more,
 * such as a boss or the fever, add it after March has returned. Blazing builds on Reborn and
 * relies on its guide step.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UIStage;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>The march with its screen, as players see it in their first minute, their first hour and after months.</summary>
static class StagePages
{
    const string Crowd = "100 110 100 120 130 100 110";

    [Page("stage_new_player")]
    internal static void New() => March("100 100", 1, best: 0, souls: 74, guide: 1, ("darkKnight", 1, 0), ("bringer", 1, 0));

    [Page("stage_minute_two")]
    internal static void InMinuteTwo() => March("100 100 100", 4, best: 0, souls: 412, guide: 3, ("darkKnight", 10, 0), ("bringer", 6, 0));

    [Page("stage_first_hour")]
    internal static void InHisFirstHour()
    {
        // The returned screen is pressed as a player would press it, so it must be open already.
        var screen = March(Crowd, 74, best: 0, souls: new(2.6, "a"), guide: 26,
            ("darkKnight", 97, 0), ("assassin", 102, 0), ("exorcist", 99, 0), ("voodooDoctor", 104, 0), ("bringer", 101, 0));
        screen.ClickBattleContents();
        screen.OnClick(BTN_POPS.ETC_FOLD);
    }

    /// <summary>Beyond his last record, with a boss before him.</summary>
    [Page("stage")]
    internal static void Reborn()
    {
        // Stage 137 lies beyond the best of 131. A best above 0 also gives this player the richer
        // purse and the emblem in Grow.
        March(Crowd, 137, best: 131, souls: new(3.2, "b"), guide: 41,
            ("darkKnight", 181, 6), ("rakshasa", 184, 5), ("assassin", 178, 5), ("demonHunter", 189, 4), ("exorcist", 179, 4),
            ("voodooDoctor", 186, 3), ("bringer", 217, 8));
        Logic_Samsara.In.SetReserve(SAMSARA_KIND.x2, 160, "dosan");
        // The boss events go out after March, when the stage screen is there to show them.
        Broadcaster.SendEvent(Constant.EVENT.BOSS_APPEARED);
        Broadcaster<float>.SendEvent(Constant.EVENT.BOSS_DAMAGED, 0.62f);
    }

    [Page("stage_blaze")]
    internal static void Blazing()
    {
        Reborn();
        // Reborn passes guide: 41, so guide41 is the step still open. Change one and the other
        // must follow.
        UserDataMan.data.quests.AddProgress("guide41", 1000);
        Broadcaster.SendEvent(Constant.EVENT.GUIDE_QUEST_REFRESH);
        Broadcaster<Logic_Fever.FeverState>.SendEvent(Constant.EVENT.FEVER_STATE_CHANGE, Logic_Fever.FeverState.Using);
        UIID.Pop_FeverFx.Open(new UIData.FeverFx.OpenData("darkKnight"));
    }

    static Pan_Stage March(string foes, int stage, int best, BigNum souls, int guide, params (string Id, int Level, int Rebirths)[] team)
    {
        // The player comes first, because the team, the stage and the screen that follow belong to
        // the connected record.
        Players.Connect(record => Grow(record, stage, best, souls, guide, team));
        var eye = FightPage.OpenField("moon");
        Arena.Open([.. team.Select(member => member.Id)]);
        // Foes stand 0.7 apart in three staggered rows: the fifth, with i = 4, at x = 4.8 and y =
        // -1.5.
        foreach (var (i, foe) in foes.Split(' ').Index()) Arena.Meet(foe, 2 + i * 0.7f, -1 - i % 3 * 0.5f);
        Logic_Fever.In.InitStage();
        StageMan.In.StartCurMode();
        eye.SetTarget(StageMan.In.actors[0].Object);
        return (Pan_Stage)UIID.Pan_Stage.GetLastOpened()!;
    }

    static void Grow(UserDataCore record, int stage, int best, BigNum souls, int guide, (string Id, int Level, int Rebirths)[] team)
    {
        // A hunter is added to the record before his soul level and rebirths are set on it.
        foreach (var (id, level, rebirths) in team)
        {
            record.hunters.AddHunterProcess(id, record.skills, record.weapons);
            record.hunters.SetSoulLv(id, level);
            record.hunters.AddSamsaraLv(id, rebirths);
        }
        record.stageInfo.MoveStage(stage);
        record.stageInfo.UpdateMaxStage("dosan", best);
        record.stageInfo.UpdateTeamRank(best);
        record.stageInfo.SetSoul(souls);
        (record.asset.jewel, record.bigset.essence) = best > 0 ? (2480, 815) : (stage * 9, 0);
        if (best > 0) record.teamInfo.emblem = "007";
        // Steps before the current one are passed: guide 3 moves past guide01 and guide02, while
        // guide 1 moves past none.
        for (var i = 1; i < guide; i++) record.quests.SetNextStep($"guide{i:00}");
    }
}
