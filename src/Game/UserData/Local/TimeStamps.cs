namespace LanternMarch.UserData;

/// <summary>The times that the backend keeps for a player, by these names.</summary>
public static class TimeStamps
{
    public enum Kind { dailyQuest = 0, recent = 1 }
}
