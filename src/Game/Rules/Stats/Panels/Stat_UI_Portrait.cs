using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>A hunter's attack, defence and health with all that raises them, but for what lasts only a fight.</summary>
public class Stat_UI_Portrait(UserDataCore owner, TeamStage team, UISTAT kind = UISTAT.PortraitStat) : Stat_UI_Hunter(owner, kind)
{
    /// <summary>What levels multiply attack, defence and health by.</summary>
    public BigNum GetGrowth(string actorID) => HunterGrowth.Raise(1, 0, GetSoulLv(actorID), GetSamsaraLv(actorID));

    protected virtual int GetSamsaraLv(string actorID) => record.hunters.GetSamsaraLv(actorID);
    int GetSoulLv(string actorID) => record.hunters.GetSoulLv(actorID) + team.teamStat.stats.GetWhole(STAT.TEAM_LV_UP);

    protected override BigNum? Find(UIStat.Data row, string actorID) => Actor.Get(actorID) is not { } actor ? null : row.statID switch
    {
        STAT.ATK => CalculateADH(actor.atk, STAT.ATK, STAT.TEAM_ATK, actorID),
        STAT.DEF => CalculateADH(actor.def, STAT.DEF, STAT.TEAM_DEF, actorID),
        STAT.MAXHP => CalculateADH(actor.hp, STAT.MAXHP, STAT.TEAM_HP, actorID),
        _ => null,
    };

    BigNum CalculateADH(double statBase, STAT personal, STAT shared, string actorID)
    {
        var bonuses = weapon.stats[personal] + team.teamStat[shared] + skill[personal];
        return HunterGrowth.Raise(statBase, bonuses, GetSoulLv(actorID), GetSamsaraLv(actorID));
    }
}

/// <summary>The same after the next rebirth level.</summary>
public sealed class Stat_UI_NextSamsara(UserDataCore record, TeamStage team) : Stat_UI_Portrait(record, team, UISTAT.NextSamStat)
{
    protected override int GetSamsaraLv(string actorID) => base.GetSamsaraLv(actorID) + 1;
}
