namespace LanternMarch;

/// <summary>Dice for what is only seen. The world's own decide fights, and those must not depend on the weather.</summary>
static class Looks
{
    static readonly WorldLocal<Chance> chance = new(() => new Chance());

    internal static Chance Chance => chance.Value;
}
