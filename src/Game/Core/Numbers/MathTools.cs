namespace LanternMarch;

public static class MathTools
{
    public static bool Approximately(double a, double b, double delta) => Math.Abs(a - b) <= delta;

    /// <summary>Halves go away from zero: 2.5 is 3, -2.5 is -3.</summary>
    public static int RoundToInt(double value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);

    /// <summary>The digits kept after the point: 2 for 1.50.</summary>
    public static int GetDecimalFiledCount(decimal value) => value.Scale;
}
