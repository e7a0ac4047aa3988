using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>The window's inner size in pixels, as the host tells it.</summary>
public static class Screen
{
    static readonly WorldLocal<Vector2> size = new(() => new Vector2(1280, 720));

    /// <summary>A pixel at least, whatever a minimised window says.</summary>
    public static Vector2 Size { get => size.Value; set => size.Value = Vector2.Max(value, Vector2.One); }
}
