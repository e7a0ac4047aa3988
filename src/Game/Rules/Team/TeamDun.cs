using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>The player's team in the dungeon. It shares the <see cref="TeamData"/> of his usual team, and has sums of its own.</summary>
public sealed class TeamDun(TeamData teamData) : TeamStage(teamData), IActiveSkill
{
    public float activeGage { get; set; }

    public float GetGage() => activeGage;
    public void SetGage(float value) => activeGage = Math.Min(value, Rules.Db.data.dunActiveSkillGageMax);
}
