using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Tables.Unlock.UnlockID;

namespace LanternMarch.Playthrough;

// Rebirths, and what a run leaves to the next: levels for essence, and the line-up.
sealed partial class Player
{
    /// <summary>The seconds after which the player gives up a run that has brought fewer than five new stages.</summary>
    const double SecondsWithoutProgress = 600;

    int best;
    double bestAt;

    void SeeProgress()
    {
        if (Run.maxStage < best || Run.maxStage >= best + 5) (best, bestAt) = (Run.maxStage, Time.Now);
    }

    bool EndRun() => Time.Now - bestAt > SecondsWithoutProgress && BeReborn();

    static bool BeReborn() => Run.IsSamPossibleStage(0) && Request(() => Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false));

    /// <summary>While the player has tickets for it, he reserves the next rebirth at his record.</summary>
    static bool Reserve() => Run.GetMaxStage() >= Run.GetSamsaraPossibleStage()
        && Logic_Samsara.In.CheckReserveState() == Logic_Samsara.ReserveState.ReserveOk
        && Request(() => Logic_Samsara.In.SetReserve(SAMSARA_KIND.x1, Run.GetMaxStage(), NextHell));

    static void SetOut() => Logic_Network.In.RequestThemeStart(NextHell);

    /// <summary>The one that the guide names, else the first.</summary>
    static string NextHell => Guide?.target is { } hell && Themes.Db.data.ContainsKey(hell) && UnlockMan.In.IsUnlocked(hell)
        ? hell : nameof(THEME_TYPE.dosan);

    /// <summary>Lines up the hunters who joined last, behind the lantern bearer.</summary>
    static bool LineUp()
    {
        var (marching, own) = (Record.hPresets.GetPreset(Run.theme)!, Record.hunters.MakeOwnHunterList(combatOnly: true));
        string[] team = [Hunters.bringer, .. own.TakeLast(Constant.RULES.MAX_STAGE_MEMBER - 1)];
        return IsOpen(teamSetting) && !marching.Order().SequenceEqual(team.Order())
            && Request(() => Logic_Network.In.RequestTeamSetting(Run.theme, team));
    }

    /// <summary>Spends essence on whatever is cheapest.</summary>
    static bool Learn() => Learn([.. Marching]);

    static bool Learn(params string[] hunters)
    {
        var hasLearned = false;
        while (hunters.SelectMany(Lessons).MinBy(lesson => lesson.Price) is { Take: not null } lesson && Record.bigset.essence >= lesson.Price)
        {
            lesson.Take();
            hasLearned = true;
        }
        return hasLearned;
    }

    static IEnumerable<(double Price, Action Take)> Lessons(string hunter)
    {
        if (!EssenceCost.IsMaxSamLv(Record.hunters.GetSamsaraLv(hunter)))
            yield return (EssenceSteps.GetHunterCost(Record, hunter), () => Logic_Network.In.RequestHunterSamsaraGradeUp(hunter));
        foreach (var skill in Skill.GetSkills(hunter))
            if (Logic_Skill.IsSkillUpgradePossible(skill))
                yield return (EssenceSteps.GetSkillCost(Record, skill), () => Logic_Network.In.RequestSkillLevelUp(skill));
    }
}
