namespace LanternMarch.Engine;

/// <summary>Random numbers for what is only seen, like the weather. It must not use up those of the world, which decide fights.</summary>
public static class Visuals
{
    static readonly WorldLocal<Chance> chance = new(() => new Chance());

    public static Chance Chance => chance.Value;
}
