using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>A player's team with the sum of all that he owns.</summary>
public class TeamStage(TeamData teamData) : Team
{
    /// <summary>
    /// The bonuses of all that a player owns, by his record alone. Requests and the backend both count with these, and so get the same.
    /// </summary>
    public static StatTeam SumUp(UserDataCore record) => new TeamStage(TeamData.FromRecord(record, Emblem.GetOwned(record))).teamStat;

    readonly TeamData _teamData = teamData;
    readonly StatTeam _teamStat = new();
    bool isDirty = true;

    /// <summary>Don't read this each frame: as the caller may change the data, <see cref="teamStat"/> is summed up again.</summary>
    public TeamData teamData
    {
        get
        {
            isDirty = true;
            return _teamData;
        }
    }

    /// <summary>Hunters' levels count in no team bonus, so nothing is summed up again.</summary>
    public void ChangeActor(GD.Actor actor) => ((ActorContainer)_teamData.containers[TeamDataType.actor]).Change(actor);

    public StatTeam teamStat
    {
        get
        {
            CalcTeamStats();
            return _teamStat;
        }
    }

    public void CalcTeamStats()
    {
        if (!isDirty) return;
        _teamStat.CalculateTeamStat(
            _teamData.GetDatas<GD.Weapon>(TeamDataType.weapon),
            _teamData.GetDatas<GD.Weapon>(TeamDataType.equip),
            _teamData.GetDatas<GD.Skill>(TeamDataType.skill),
            _teamData.GetDatas<GD.Altar>(TeamDataType.altar),
            _teamData.GetDatas<GD.HellBuff>(TeamDataType.hellBuff),
            _teamData.GetDatas<GD.Emblem>(TeamDataType.emblem));
        isDirty = false;
    }
}
