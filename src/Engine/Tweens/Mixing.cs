using System.Collections.Immutable;
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>How values are mixed: a share of the way from one to another, or a share of a distance added to one.</summary>
static class Mixing
{
    // At a share of 1 each gives the target exactly.
    static readonly ImmutableArray<Delegate> towards =
    [
        static (float a, float b, float t) => a * (1 - t) + b * t,
        static (Vector2 a, Vector2 b, float t) => a * (1 - t) + b * t,
        static (Vector3 a, Vector3 b, float t) => a * (1 - t) + b * t,
        static (Colour a, Colour b, float t) => t == 1 ? b : Colour.Lerp(a, b, t),
    ];

    static readonly ImmutableArray<Delegate> by =
    [
        static (float a, float b, float t) => a + b * t,
        static (Vector2 a, Vector2 b, float t) => a + b * t,
        static (Vector3 a, Vector3 b, float t) => a + b * t,
        static (Colour a, Colour b, float t) => new Colour(a.R + b.R * t, a.G + b.G * t, a.B + b.B * t, a.A + b.A * t),
    ];

    internal static Func<T, T, float, T> Towards<T>() => Kind<T>.Towards ?? throw Unknown<T>();
    internal static Func<T, T, float, T> By<T>() => Kind<T>.By ?? throw Unknown<T>();

    static NotSupportedException Unknown<T>() => new($"A tween can't mix values of type {typeof(T).Name}: add it to {nameof(Mixing)}.");

    static class Kind<T>
    {
        internal static readonly Func<T, T, float, T>? Towards = towards.OfType<Func<T, T, float, T>>().FirstOrDefault();
        internal static readonly Func<T, T, float, T>? By = by.OfType<Func<T, T, float, T>>().FirstOrDefault();
    }
}
