/*
 * A colour as four floats that nothing clamps; blending and tinting return new values.
 */
using System.Globalization;

namespace LanternMarch.Engine;

/// <summary>Four parts from 0 to 1, not premultiplied.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static Colour White => new(1, 1, 1);
    /// <summary>
    /// White under the zero alpha, so that a Lerp from here to White changes only A.
    /// </summary>
    public static Colour Clear => new(1, 1, 1, 0);

    /// <summary>From "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Colour Hex(string text)
    {
        // Skips the first character unchecked; anything but hex digits after it throws.
        var value = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        // Without alpha digits the colour is opaque: "#14121B" becomes 0x14121BFF.
        if (text.Length == 7) value = value << 8 | 0xFF;
        return new((value >> 24) / 255f, (value >> 16 & 0xFF) / 255f, (value >> 8 & 0xFF) / 255f, (value & 0xFF) / 255f);
    }

    public Colour WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// A t outside 0 to 1 goes beyond a or b.
    /// </summary>
    public static Colour Lerp(Colour a, Colour b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    /// <summary>
    /// Alphas multiply as well: two halves give a quarter.
    /// </summary>
    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
