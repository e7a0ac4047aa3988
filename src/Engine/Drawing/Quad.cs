using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A painted four-cornered piece of a page: corners in the world (upper left first, clockwise), texture points from 0 to 1
/// likewise.
/// </summary>
public struct Quad
{
    public TexturePage Page;
    public Vector2 P0, P1, P2, P3;
    public Vector2 T0, T1, T2, T3;
    public Colour Colour;
    public Look Look;
}
