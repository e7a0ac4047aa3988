namespace LanternMarch.PVP;

/// <summary>A team with the stats that it has in a duel. The opponent fights against this copy, without its player.</summary>
public sealed partial class PvpData
{
    public string title = "";
    public int rank;
    public string emblem = "";
    public readonly List<Hunter> hunters = [];
}

public sealed class Hunter
{
    public string id = "";

    /// <summary>The weapon carried.</summary>
    public string? equip;
    public Stat stat = new();

    /// <summary>The levels of the active skills.</summary>
    public DicInt skills = [];
}

public sealed class Stat
{
    public BigNum atk, def, hp;
    public double defPen, dodge, acc, critDmg, critRate, atkSpd, movSpd, atkRng;
}

/// <summary>An old form of a team's place in a league. Nothing uses it any more.</summary>
public sealed class RankingInfo
{
    public string league = "", title = "", guild = "";
    public int rank, point, win, draw, lose;
}
