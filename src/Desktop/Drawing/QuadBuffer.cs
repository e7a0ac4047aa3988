/*
 * Gathers a picture's quads in drawing order and binds them for indexed drawing. Fill packs the
 * stretches end to end, so that a caller can draw by counting quads from zero. The buffers only
 * grow, and the indices are written only then, since they depend on nothing but the number of
 * quads.
 */
using LanternMarch.Engine;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>A picture's quads on the graphics card, in the order in which they show.</summary>
sealed class QuadBuffer(GraphicsDevice device) : IDisposable
{
    static readonly VertexDeclaration layout = new(
        new VertexElement(0, VertexElementFormat.Vector4, VertexElementUsage.Position, 0),
        new VertexElement(16, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(20, VertexElementFormat.Color, VertexElementUsage.TextureCoordinate, 0));

    Vertex[] sorted = [];
    DynamicVertexBuffer? vertices;
    IndexBuffer? indices;

    public void Fill(ReadOnlySpan<Vertex> all, ReadOnlySpan<Stretch> order)
    {
        // The null check gives even an empty first picture buffers to bind.
        if (all.Length > sorted.Length || vertices == null) Grow(Math.Max(all.Length, 4096));
        var end = 0;
        foreach (var stretch in order)
        {
            all.Slice(stretch.First * 4, stretch.Count * 4).CopyTo(sorted.AsSpan(end));
            end += stretch.Count * 4;
        }
        // Discard lets the driver hand out fresh memory, instead of waiting for draws that still
        // read the old contents.
        if (end > 0) vertices!.SetData(sorted, 0, end, SetDataOptions.Discard);
        device.SetVertexBuffer(vertices);
        device.Indices = indices;
    }

    void Grow(int needed)
    {
        Dispose();
        // What is needed counts vertices: 5000 round up to 8192, which hold 2048 quads.
        var quads = (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)needed) / 4;
        sorted = new Vertex[quads * 4];
        vertices = new DynamicVertexBuffer(device, layout, sorted.Length, BufferUsage.WriteOnly);
        indices = new IndexBuffer(device, IndexElementSize.ThirtyTwoBits, quads * 6, BufferUsage.WriteOnly);
        var corners = new int[quads * 6];
        for (int i = 0, corner = 0; i < corners.Length; corner += 4)
            foreach (var step in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
                corners[i++] = corner + step;
        indices.SetData(corners);
    }

    public void Dispose()
    {
        vertices?.Dispose();
        indices?.Dispose();
    }
}
