namespace LanternMarch.UIData;

public sealed partial class DunContinue
{
    /// <summary>Who has won, and what he has left, from 0 to 1.</summary>
    public sealed record GetDataSet(string bossActorID, string bossName, float bossHp);
}
