namespace LanternMarch.UI;

/// <summary>
/// What the player should read on the field comes one after the other: whoever tells him something takes his attention for as long as that
/// needs, and the others wait.
/// </summary>
public static class Attention
{
    static readonly WorldLocal<(object? Teller, double Until)> taken = new();

    public static bool IsFreeFor(object teller) => IsHeldBy(teller) || Time.Now >= taken.Value.Until;
    public static bool IsHeldBy(object teller) => taken.Value.Teller == teller;

    public static void Take(object teller, float seconds) => taken.Value = (teller, Time.Now + seconds);

    public static void Release(object teller)
    {
        if (IsHeldBy(teller)) taken.Value = default;
    }
}
