/*
 * Holds no TeamData and no sums, unlike TeamStage: only the gauge, capped by the duel's own limit.
 */
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>One side of a duel.</summary>
public sealed class TeamPvp : Team, IActiveSkill
{
    public float activeGage { get; set; }

    public float GetGage() => activeGage;
    public void SetGage(float value) => activeGage = Math.Min(value, Rules.Db.data.pvpActiveSkillGageMax);
}
