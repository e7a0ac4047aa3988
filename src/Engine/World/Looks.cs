namespace LanternMarch.Engine;

/// <summary>Dice for what is only seen. The world's own decide fights, and those must not depend on the weather.</summary>
public static class Looks
{
    static readonly WorldLocal<Chance> chance = new(() => new Chance());

    public static Chance Chance => chance.Value;
}
