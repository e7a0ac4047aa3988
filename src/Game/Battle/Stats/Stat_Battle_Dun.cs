using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>A hunter of the player's team in the temple. His soul level doesn't count there, but bonuses for the temple do.</summary>
public sealed class Stat_Battle_Dun : Stat_Battle_Hunter
{
    protected override float _GetPenaltyRaito() => 1;

    protected override BigNum CalculateADH(BigNum statBase, STAT statPersonal, STAT statTeam, StatTeam team)
    {
        var (raid, teamRaid) = statPersonal switch
        {
            ATK => (RAID_ATK, TEAM_RAID_ATK),
            DEF => (RAID_DEF, TEAM_RAID_DEF),
            _ => (RAID_HP, TEAM_RAID_HP),
        };
        var bonus = GetBonus(statPersonal, statTeam, team) + GetBonus(raid, teamRaid, team);
        return HunterGrowth.Raise(statBase, bonus, soulLv: 1, owner.data.baseHandler!.actorData.samLv);
    }
}
