namespace LanternMarch.Engine;

/// <summary>Random numbers for what only shows. Those of the world decide fights, which must not go otherwise because of the weather.</summary>
public static class Visuals
{
    static readonly WorldLocal<Chance> chance = new(() => new Chance());

    public static Chance Chance => chance.Value;
}
