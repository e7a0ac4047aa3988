namespace LanternMarch.Services;

/// <summary>What is kept of a player's week of duels, beside his row in the league.</summary>
sealed class DuelWeek
{
    const int RivalsRemembered = 5;

    public string league = "";

    /// <summary>The league's number.</summary>
    public int group;

    /// <summary>The last payday for which he has his letter, in milliseconds since 1970.</summary>
    public long paid;

    /// <summary>The ids of those whom he met last.</summary>
    public List<string> met = [];

    internal void Remember(string id)
    {
        met.Add(id);
        if (met.Count > RivalsRemembered) met.RemoveAt(0);
    }
}
