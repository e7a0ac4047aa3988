using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>One side of a fight.</summary>
public abstract class Team
{
    string? _teamName, _emblem;

    /// <summary>The fighters on the stage now, by their ids. The stage fills this.</summary>
    public readonly Dictionary<string, ITeamMember> inBattles = [];

    public int teamRank { get; private set; }
    public string teamName => string.IsNullOrEmpty(_teamName) ? StringTools.ToLang(TeamInfo.Nameless) : _teamName;
    public string emblem => string.IsNullOrEmpty(_emblem) ? TeamInfo.DEFAULT_EMBLEM : _emblem;

    public void SetTeamInfo(string? emblemID, int teamRank, string? teamName) =>
        (_emblem, this.teamRank, _teamName) = (emblemID, teamRank, teamName);
}
