using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>The bonuses of all that the player owns for the march: on souls, levels and prices.</summary>
public sealed class Stat_UI_TeamBonus(UserDataCore record, TeamStage team) : Stat_UI(UISTAT.TeamBonus)
{
    protected override BigNum? Find(UIStat.Data row, string actorID) => row.statID == STAT.B_GET_TIME_DOWN
        ? team.teamStat[row.statID] + SoulRules.GetDelayCutByRebirths(record)
        : team.teamStat[row.statID];
}

/// <summary>The bonuses of all that the player owns on every hunter's strength.</summary>
public sealed class Stat_UI_TeamStatBonus(TeamStage team) : Stat_UI(UISTAT.TeamStatBonus)
{
    protected override BigNum? Find(UIStat.Data row, string actorID) => team.teamStat[row.statID];
}
