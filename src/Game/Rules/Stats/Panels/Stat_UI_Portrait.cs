/*
 * Works out attack, defence and health from the Actor row, the hunter's weapons and skills, and
 * the team's stats. Stat_UI_Hunter refills the weapon and skill sums first, then Find runs for
 * each row. The subclass changes only the rebirth level that enters the formula.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>A hunter's attack, defence and health with all that raises them, but for what lasts only a fight.</summary>
public class Stat_UI_Portrait(UserDataCore owner, TeamStage team, UISTAT kind = UISTAT.PortraitStat) : Stat_UI_Hunter(owner, kind)
{
    protected virtual int GetSamsaraLv(string actorID) => record.hunters.GetSamsaraLv(actorID);

    protected override BigNum? Find(UIStat.Data row, string actorID) => Actor.Get(actorID) is not { } actor ? null : row.statID switch
    {
        STAT.ATK => CalculateADH(actor.atk, STAT.ATK, STAT.TEAM_ATK, actorID),
        STAT.DEF => CalculateADH(actor.def, STAT.DEF, STAT.TEAM_DEF, actorID),
        STAT.MAXHP => CalculateADH(actor.hp, STAT.MAXHP, STAT.TEAM_HP, actorID),
        _ => null,
    };

    /// <summary>
    /// The three bonuses are summed before they multiply: 10, 20 and 30 percent raise 100 to 160,
    /// before soul and rebirth levels compound on top.
    /// </summary>
    BigNum CalculateADH(double statBase, STAT personal, STAT shared, string actorID)
    {
        var all = team.teamStat;
        var soulLv = record.hunters.GetSoulLv(actorID) + all.stats.GetWhole(STAT.TEAM_LV_UP);
        return HunterGrowth.Raise(statBase, weapon.stats[personal] + all[shared] + skill[personal], soulLv, GetSamsaraLv(actorID));
    }
}

/// <summary>The same after the next rebirth level.</summary>
public sealed class Stat_UI_NextSamsara(UserDataCore record, TeamStage team) : Stat_UI_Portrait(record, team, UISTAT.NextSamStat)
{
    /// <summary>
    /// Only the calculation sees the extra level; the record keeps its own.
    /// </summary>
    protected override int GetSamsaraLv(string actorID) => base.GetSamsaraLv(actorID) + 1;
}
