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
        new("dosan", new("moon", "Dragons") { Weight = 2 }, new("gate") { Weight = 3 }, new("graves") { Weight = 3 }),
        new("hanbing", new("snow", "Background_Snow"), new("clear")),
        new("gumsu", new("green", "Fireflies"), new("purple", "Fireflies")),
        new("hwatang", new("smoke"), new("embers", "Embers", "Meteors")),
        new("pungdo", new("dust", "Dust"), new("storm", "Background_Lightning", "Background_RedSnow")),
        new("duel", new PlaceVariant("", "pf_Ghost_Back")),
        new("dungeon", new PlaceVariant("", "pf_background_twinkle")),
    ];

    public static Place Get(string name) => All.First(p => p.Name == name);

    public PlaceVariant DrawLook()
    {
        var draw = Visuals.Chance.Range(0, Variants.Sum(look => look.Weight));
        return Variants.First(look => (draw -= look.Weight) < 0);
    }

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
    /// <summary>How often it is drawn, against the others.</summary>
    public int Weight { get; init; } = 1;
}
