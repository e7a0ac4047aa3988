using System.Buffers.Binary;
using System.Text;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>
/// The one shader, written in GLSL beside this file. The framework takes only compiled effects, and its compiler needs tools
/// that not every machine has. For OpenGL a compiled effect just carries its two texts, so ours take the place of those in
/// the framework's own sprite effect.
/// </summary>
static class SpriteShader
{
    const string StockEffect = "Microsoft.Xna.Framework.Platform.Graphics.Effect.Resources.SpriteEffect.ogl.mgfxo";
    const int KeyPosition = 6;

    public static Effect Make(GraphicsDevice device)
    {
        var effect = Read(typeof(Effect), StockEffect);
        // The framework keeps effects by this key: ours must not be taken for the stock one.
        effect[KeyPosition] ^= 0xFF;
        var fragment = effect.AsSpan().IndexOf("#ifdef GL_ES"u8);
        effect = PutText(effect, fragment, Read(typeof(SpriteShader), "Sprites.frag"), out var end);
        var vertex = end + effect.AsSpan(end).IndexOf("#ifdef GL_ES"u8);
        return new Effect(device, PutText(effect, vertex, Read(typeof(SpriteShader), "Sprites.vert"), out _));
    }

    /// <summary>Puts another text in place of the one that begins here; its length stands in the four bytes before it.</summary>
    static byte[] PutText(byte[] effect, int start, byte[] text, out int end)
    {
        var length = effect.AsSpan(start - 4, 4);
        var rest = start + BinaryPrimitives.ReadInt32LittleEndian(length);
        BinaryPrimitives.WriteInt32LittleEndian(length, text.Length);
        end = start + text.Length;
        return [.. effect[..start], .. text, .. effect[rest..]];
    }

    static byte[] Read(Type neighbour, string name)
    {
        using var stream = neighbour.Assembly.GetManifestResourceStream(name) ?? throw new FileNotFoundException(name);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
