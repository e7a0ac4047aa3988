using System.Collections.Immutable;

namespace LanternMarch;

/// <summary>
/// A battle's background. Its pictures are named place_layer_variant, or place_layer where all variants share one; a layer
/// without a picture is left out.
/// </summary>
public sealed record Place(string Name, params ImmutableArray<PlaceVariant> Variants)
{
    /// <summary>The five hells in their order, the ring of the duels and the dungeon.</summary>
    public static ImmutableArray<Place> All { get; } =
    [
        new("dosan", new("moon", "Dragons") { IsForBosses = true }, new("gate"), new("graves")),
        new("hanbing", new("snow", "Background_Snow") { IsForBosses = true }, new("clear")),
        new("gumsu", new("green", "Fireflies"), new("purple", "Fireflies") { IsForBosses = true }),
        new("hwatang", new("smoke"), new("embers", "Embers", "Meteors") { IsForBosses = true }),
        new("pungdo", new("dust", "Dust"), new("storm", "Background_Lightning", "Background_RedSnow") { IsForBosses = true }),
        new("duel", new PlaceVariant("", "pf_Ghost_Back")),
        new("dungeon", new PlaceVariant("", "pf_background_twinkle")),
    ];

    public static Place Get(string name) => All.First(p => p.Name == name);

    /// <summary>The same for a whole stage, another one every five stages.</summary>
    public PlaceVariant VariantAt(int stage, bool hasBoss = false) =>
        hasBoss && Variants.FirstOrDefault(v => v.IsForBosses) is { } boss ? boss : Variants[stage / 5 % Variants.Length];

    public PlaceVariant Variant(string name) => Variants.First(v => v.Name == name);

    internal Sprite? Picture(string layer, PlaceVariant variant)
    {
        var sprites = World.Current.Content.Sprites;
        return sprites.Find($"place/{Name}_{layer}_{variant.Name}") ?? sprites.Find($"place/{Name}_{layer}");
    }
}

/// <summary>One look of a place. Pieces are what moves in it: names of <see cref="PlacePieces"/>.</summary>
public sealed record PlaceVariant(string Name, params ImmutableArray<string> Pieces)
{
    public bool IsForBosses { get; init; }
}
