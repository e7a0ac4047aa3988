namespace LanternMarch.Battle;

/// <summary>She never fights.</summary>
public sealed class Bringer : Hunter
{
    protected override bool Do(string moment) => true;
}
