using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;

namespace LanternMarch.Gallery;

/// <summary>How a fight looks, in numbers. Lengths are units, sizes of letters and bars reference pixels, times seconds.</summary>
static class FightLook
{
    internal const string Layer = "Object_3";

    /// <summary>All of a kind stop at the same reach, one in the other: so each is drawn a little behind its place, in turn.</summary>
    static readonly float[] files = [0, 0.9f, 0.6f, 0.3f];

    /// <summary>Those in the sky also have one height.</summary>
    static readonly Vector2[] perches = [new(0, 0), new(1.3f, 0.4f), new(0.75f, -0.55f), new(2.1f, -0.3f), new(2.8f, 0.45f), new(-0.6f, 0.55f)];

    /// <summary>How far beside its place a figure is drawn, for the turn-th of its kind. Foes face left, so behind is to the right.</summary>
    internal static Vector2 StandOf(Actor.Data row, bool isFoe, int turn)
    {
        if (isFoe) return row.location == LOCATION.SKY ? perches[turn % perches.Length] : new(files[turn % files.Length], 0);
        // Five strike by hand, and there are three rows: claws and daggers go ahead of the long weapons.
        return new(row.actorID switch { "rakshasa" or "assassin" => 0.4f, "inquisitor" or "darkKnight" or "barbarian" => -0.3f, _ => 0 }, 0);
    }

    /// <summary>The nearer ones stand before the others, large ones behind them.</summary>
    internal static int OrderAt(float y, ACTOR_SIZE size = ACTOR_SIZE.s) => 720 - (int)(y * 100) - (size >= ACTOR_SIZE.l ? 100 : 0);

    // A blow lights its victim up at once and lets go at once. Our own are hit all the time: they only blush.
    internal const float FlashSeconds = 0.06f;
    internal static readonly Colour FoeFlash = Colour.White.WithAlpha(0.5f), HunterFlash = Colour.Hex("#FF8A6A").WithAlpha(0.3f);

    /// <summary>The fallen are gone before somebody stands in them.</summary>
    internal const float FadeSeconds = 0.3f;

    // Bars lie at the feet. Over the heads they would lie on the faces of those behind.
    internal const float BarPlace = -0.14f;
    internal static readonly Vector2 HunterBar = new(52, 6), FoeBar = new(40, 5);

    internal static readonly Colour Critical = Colour.Hex("#FF5A48");

    /// <summary>Only critical blows on foes are loud.</summary>
    internal static TextStyle NumberOf(bool onFoe, bool isCritical) => (onFoe, isCritical) switch
    {
        (true, true) => new TextStyle(24) { Colour = Critical }.Inked(3),
        (true, false) => new TextStyle(17).Inked(2),
        _ => new TextStyle(13) { Colour = isCritical ? Critical : Colour.White }.Inked(2),
    };

    // From so many numbers at once on, plain ones become quieter; at so many they are as small and pale as they get.
    internal const int Busy = 8, Busiest = 24;
    internal const float QuietSize = 3, QuietStrength = 0.45f;

    internal const float NumberRise = 60, NumberSeconds = 1;

    /// <summary>The warm light in which the hunters stand: a little for each, and the lantern's own.</summary>
    internal static (Vector2 Size, float Strength) ShineOf(string hunter) =>
        hunter == "bringer" ? (new(700, 260), 0.32f) : (new(240, 90), 0.18f);
}
