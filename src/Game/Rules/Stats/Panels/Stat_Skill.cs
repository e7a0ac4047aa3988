/*
 * Sums one hunter's skill bonuses by stat; the indexer only looks up the last CalculateSkillStat
 * result, and gives 0 for a stat that no skill raised.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>What a hunter's skills add to his own stats on a panel.</summary>
public sealed class Stat_Skill(UserDataCore record)
{
    readonly Dictionary<STAT, double> stats = [];

    public double this[STAT stat] => stats.GetValueOrDefault(stat);

    public void CalculateSkillStat(string hunterID)
    {
        // Otherwise a second call would add to the previous sums.
        stats.Clear();
        foreach (var skill in record.skills.GetActorSkillDatas(hunterID))
            if (Skill.Get(skill.id) is { } row)
                stats[row.statID] = this[row.statID] + Stat.GetHunterSkillStat(hunterID, row.statID, row.grade, skill.lv);
    }
}
