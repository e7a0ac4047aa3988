namespace LanternMarch.UIData;

public sealed partial class DunContinue
{
    /// <summary>The boss who has won, and his remaining health, from 0 to 1.</summary>
    public sealed record GetDataSet(string bossActorID, string bossName, float bossHp);
}
