namespace LanternMarch.Content;

static partial class Balance
{
    // What an altar gives at its first level and what each further one adds to the last step, so that early levels are
    // small and late ones worth saving for. Those marked true rise only at every tenth level.
    public static readonly (float, float, bool) AltarStrength = (4, 0.4f, false), AltarPoints = (1, 0.1f, false),
        AltarChance = (1, 1, true), AltarLevelsOff = (1, 1, true);

    public const int AltarLevels = 300;

    /// <summary>The price of a level: at level 0, and more for each level there is.</summary>
    public static readonly int[] AltarHellCoins = [50, 25], AltarOfferings = [5, 2];
}
