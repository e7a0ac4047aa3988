using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>The sheet of all bars and numbers. They stand where their fighters are in this very picture.</summary>
sealed class Overheads : Component
{
    static readonly Vector2 step = new(0.44f, 0.22f);

    /// <summary>Where a number may go, the nearest first, and rather beside than above.</summary>
    static readonly Vector2[] seats =
        [.. from y in Enumerable.Range(0, 6) from x in Enumerable.Range(-3, 7) orderby x * x + y * y * 1.5f select new Vector2(x, y) * step];

    readonly List<Overhead> all = [];
    readonly List<FlyingNumber> flying = [], idle = [];

    internal static Overheads Make() =>
        new SceneObject("Overheads").Add<Canvas>(c => (c.Layer, c.Order) = ("UI_0", -1)).Object.Add<Overheads>();

    internal Overhead Give(Fighter fighter)
    {
        var overhead = Part<Overhead>();
        overhead.Begin(this, fighter);
        this.With(overhead);
        all.Add(overhead);
        return overhead;
    }

    internal void TakeBack(Overhead overhead)
    {
        all.Remove(overhead);
        overhead.Object.Destroy();
    }

    /// <summary>The more numbers fly, the quieter the plain ones begin.</summary>
    internal void Tell(string text, TextStyle style, bool isLoud, Vector2 place)
    {
        var quiet = isLoud ? 0 : Math.Clamp((flying.Count - FightLook.Busy) / (float)(FightLook.Busiest - FightLook.Busy), 0, 1);
        style = style with { Size = style.Size - MathF.Round(quiet * FightLook.QuietSize) };
        var size = new Vector2(text.Length * 0.6f, 0.9f) * style.Size / Sprite.PixelsPerUnit;
        var number = TakeIdle();
        number.Begin(text, style, 1 - quiet * (1 - FightLook.QuietStrength), place + SeatFor(place, size), size);
        flying.Add(number);
    }

    /// <summary>All rise alike, so what doesn't lie on another at the start never will.</summary>
    Vector2 SeatFor(Vector2 place, Vector2 size)
    {
        foreach (var seat in seats)
            if (!flying.Exists(n => n.Covers(place + seat, size))) return seat;
        return default;
    }

    FlyingNumber TakeIdle()
    {
        if (idle.Count == 0)
        {
            var fresh = Part<FlyingNumber>();
            this.With(fresh.At(Align.Centre));
            return fresh;
        }
        var number = idle[^1];
        idle.RemoveAt(idle.Count - 1);
        number.Object.SetActive(true);
        return number;
    }

    internal void Follow()
    {
        var lens = Camera.Main!.Object.Position;
        var camera = new Vector2(lens.X, lens.Y);
        foreach (var overhead in all) overhead.Follow(camera);
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            if (flying[i].Rise(camera)) continue;
            flying[i].Object.SetActive(false);
            idle.Add(flying[i]);
            flying.RemoveAt(i);
        }
    }
}
