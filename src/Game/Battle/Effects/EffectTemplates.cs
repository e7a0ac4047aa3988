using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using static LanternMarch.Bits;

namespace LanternMarch;

/// <summary>
/// The templates of all effects on the field, under the names that the tables give them. Each plays the strip of its name as it
/// was drawn; what else belongs to it stands below.
/// </summary>
public static class EffectTemplates
{
    /// <summary>States are drawn for a figure of a size of its own, and shown on one of this height.</summary>
    const float FigureHeight = 130;

    /// <summary>What is drawn as lying on the ground stays under all figures there.</summary>
    const int OnGround = -1500;

    /// <summary>
    /// At is where it belongs, from the middle of the actor's chest, in units. Seconds is how long a strip plays that has no end.
    /// </summary>
    sealed record Recipe(Func<ParticleStyle>? Bits = null)
    {
        public Vector2 At { get; init; }
        public float? Seconds { get; init; }
        public bool HasStrip { get; init; } = true;
    }

    static readonly Vector2 feet = new(0, -1);

    /// <summary>Those that the tables name.</summary>
    public static Template[] All => [.. Effect.Db.data.Values.Select(row => row.prefabName).Distinct().Select(Get)];

    public static Template Get(string name) => new(name, o => Build(o, RecipeOf(name)));

    static Recipe RecipeOf(string name) => name switch
    {
        // Hits
        "sword_hit" => new(() => Sparks("#FFD27A")),
        "mace_hit" => new(() => Dust("#CDBFA3")),
        "claw_hit" => new(() => Drops("#C8403C")),
        "arrow_hit" => new(() => Sparks("#4FB28A", 5)),
        "fire_hit" => new(() => Sparks("#FF8A2B", 10)),
        "ice_hit" => new(() => Flutter("flake", "#8FD3E8")),
        "thunder_hit" => new(() => Sparks("#B79BF0", 12)),
        "soul_hit" => new(() => Flutter("soft_glow", "#8FD3E8")),
        "poison_hit" => new(() => Drops("#8BC34A")),
        "block_spark" => new(() => Sparks("#CFE8F4", 6)),
        "dust_land" => new(() => Dust("#CDBFA3")) { At = feet },

        // Blows, from the striker
        "slash_short" => new() { At = new(1.25f, 0) },
        "slash_rising" => new(() => Dust("#CDBFA3", 4)) { At = new(0.9f, -1) },
        "axe_sweep" => new(() => Dust("#CDBFA3", 4)) { At = new(0.9f, -1) },
        "ground_crack" => new(() => Dust("#8A7F78", 9)) { At = feet },
        "ring" => new(() => Gather("#FFD27A")) { HasStrip = false },
        "soft_glow" => new(() => Glow("#FFD27A")) { HasStrip = false },
        "rage_aura" => new(() => Embers("#C8403C", loops: false)) { At = feet, Seconds = 1.4f },

        // Shots: they fly until somebody ends them
        "bolt" => Shot("spark", "#4FB28A"),
        "talisman" => Shot("ember", "#FF8A2B"),
        "curse_skull" => Shot("dust", "#8D6BD6"),
        "fox_orb" => Shot("soft_glow", "#4FB28A"),
        "lightning_ball" => Shot("spark", "#8D6BD6"),
        "slash_wave" => Shot("spark", "#8FD3E8"),
        "light_spear" => Shot("star", "#FFD27A"),
        "candle_flame" => Shot("ember", "#8D6BD6"),
        "flask" => Shot("drop", "#8BC34A"),
        "spit" => Shot("drop", "#8BC34A"),
        "rock" => Shot("dust", "#8A7F78"),
        "dust_puff" => Shot("dust", "#CDBFA3"),
        "thorn" => Shot("petal", "#8BC34A"),
        "thrown_spear" => Shot("spark", "#C8403C"),
        "scream" => Shot("ring", "#8FD3E8"),

        // Where they end
        "talisman_burst" => new(() => Flutter("ash", "#FF8A2B")),
        "lightning_ball_burst" => new(() => Sparks("#B79BF0")),
        "fox_orb_burst" => new(() => Flutter("petal", "#4FB28A")),
        "rock_burst" => new(() => Dust("#8A7F78")),
        "flask_burst" => new(() => Drops("#8BC34A")),
        "thorn_burst" => new(() => Flutter("petal", "#8BC34A")),

        // States
        "burn" => new(() => Embers("#FF6A2B")) { At = feet },
        "fever_flames" => new(() => Embers("#FF8A2B", 14)) { At = feet },

        // Simply plays as drawn
        _ => new(),
    };

    static Recipe Shot(string speck, string colour) => new(() => Trail(speck, colour)) { Seconds = float.PositiveInfinity };

    static void Build(SceneObject o, Recipe recipe)
    {
        var strip = World.Current.Content.Sprites.Strip(o.Name)
            ?? throw new KeyNotFoundException($"No effect is drawn by the name '{o.Name}'.");
        o.LocalPosition = new Vector3(recipe.At, 0);
        if (strip.FigureHeight > 0) o.LocalScale = new Vector3(FigureHeight / strip.FigureHeight);
        if (strip.Under) o.Add<Sorting>(s => s.Order = OnGround);
        o.Add<PoolobjectParticle>(p => p.PoolKey = o.Name);
        if (recipe.Bits is { } bits) o.Add<Particles>(p => p.Style = bits());
        if (recipe.HasStrip) o.Add<StripEffect>(s => (s.Strip, s.Seconds) = (strip, recipe.Seconds));
    }
}
