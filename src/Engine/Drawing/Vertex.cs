using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace LanternMarch.Engine;

/// <summary>
/// A corner as the graphics card takes it. With t the texture's pixel, made grey by the last part of Add, the pixel is
/// t * Tint + t.a * Add, laid over the picture as premultiplied colour. So quads of different looks can share a draw call.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector2 Position;
    public Vector2 Texture;

    /// <summary>Red in the lowest byte, then green, blue, alpha.</summary>
    public uint Tint, Add;

    /// <summary>The two colours that give a quad's colour and look; they are the same at all its corners.</summary>
    internal static (uint Tint, uint Add) Shade(in Colour colour, in Look look, float opacity)
    {
        var alpha = colour.A * opacity;
        var strength = look.Fill.A;
        var fill = alpha * strength;
        var kept = alpha * (1 - strength);
        var covers = look.Blend == Blend.Additive ? 0 : alpha;
        return (Pack(new Vector4(colour.R * kept, colour.G * kept, colour.B * kept, covers)),
            Pack(new Vector4(look.Fill.R * fill, look.Fill.G * fill, look.Fill.B * fill, look.Grey)));
    }

    static uint Pack(Vector4 colour)
    {
        var bytes = Vector128.ConvertToInt32((Vector4.Clamp(colour, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f)).AsVector128());
        return (uint)(bytes[0] | bytes[1] << 8 | bytes[2] << 16 | bytes[3] << 24);
    }
}
