using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Tables.Unlock.UnlockID;

namespace LanternMarch.Playthrough;

// What outlasts a run.
sealed partial class Player
{
    /// <summary>Seconds without a new best stage after which he has enough of a run.</summary>
    const double Patience = 600;

    static readonly string[] forSale = ["rakshasa", "demonHunter", "witch", "gumiho", "barbarian", "inquisitor", "ronin", "fallenAngel"];

    int best;
    double bestAt;

    bool EndRun()
    {
        if (Run.maxStage != best) (best, bestAt) = (Run.maxStage, Time.Now);
        return Time.Now - bestAt > Patience && BeReborn();
    }

    static bool BeReborn() => Run.IsSamPossibleStage(0) && Request(() => Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false));

    /// <summary>Into the hell that the guide names, else the first one.</summary>
    static void SetOut()
    {
        var hell = Guide?.target ?? "";
        Logic_Network.In.RequestThemeStart(Themes.Db.data.ContainsKey(hell) && UnlockMan.In.IsUnlocked(hell) ? hell : nameof(THEME_TYPE.dosan));
    }

    /// <summary>One after the other, as soon as they are for sale and he can pay.</summary>
    static bool Hire() => forSale.FirstOrDefault(id => !Record.hunters.HasHunter(id)) is { } next && Buy($"join_{Hunters.ToHunterCode(next)}");

    /// <summary>Whoever came last marches.</summary>
    static bool LineUp()
    {
        var (marching, joined) = (Record.hPresets.GetPreset(Run.theme)!, Record.hunters.MakeOwnHunterList(combatOnly: true).FindAll(HasJoined));
        string[] team = [Hunters.bringer, .. joined.TakeLast(Constant.RULES.MAX_STAGE_MEMBER)];
        return IsOpen(teamSetting) && !marching.Order().SequenceEqual(team.Order())
            && Request(() => Logic_Network.In.RequestTeamSetting(Run.theme, team));
    }

    static bool HasJoined(string hunter) => forSale.Contains(hunter) || UnlockMan.In.IsUnlocked(hunter);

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
