using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>What a hunter's weapons and skills add, in percent: to himself, to the team, and in duels and dungeons.</summary>
public class Stat_UI_HunterAdd(UserDataCore record, UISTAT kind = UISTAT.HunterStatAdd) : Stat_UI_Hunter(record, kind)
{
    protected override BigNum? Find(UIStat.Data row, string actorID) => weapon.stats[row.statID] + skill[row.statID];
}

public sealed class Stat_UI_TeamMine(UserDataCore record) : Stat_UI_HunterAdd(record, UISTAT.TeamStatMine);
public sealed class Stat_UI_ContentMine(UserDataCore record) : Stat_UI_HunterAdd(record, UISTAT.ContentStatMine);
