using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>The player's team in a dungeon. It shares what he owns with his usual team and sums it on its own.</summary>
public sealed class TeamDun(TeamData teamData) : TeamStage(teamData), IActiveSkill
{
    public float activeGage { get; set; }

    public float GetGage() => activeGage;
    public void SetGage(float value) => activeGage = Math.Min(value, Rules.Db.data.dunActiveSkillGageMax);
}
