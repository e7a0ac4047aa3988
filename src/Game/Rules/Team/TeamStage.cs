using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>A player's team with the sum of all that he owns.</summary>
public class TeamStage(TeamData teamData) : Team
{
    /// <summary>
    /// What all that a player owns sums up to, by his record alone. Requests and the backend count with this, and so come to the same.
    /// </summary>
    public static StatTeam SumUp(UserDataCore record) => new TeamStage(TeamData.FromRecord(record, Emblem.GetOwned(record))).teamStat;

    readonly TeamData _teamData = teamData;
    readonly StatTeam _teamStat = new();
    bool isDirty = true;

    /// <summary>Whoever takes this may change it, so the next look at the figures sums them anew: never read it each frame.</summary>
    public TeamData teamData
    {
        get
        {
            isDirty = true;
            return _teamData;
        }
    }

    /// <summary>Levels of hunters are in no sum, so all others stay as they are.</summary>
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
