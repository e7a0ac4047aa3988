namespace LanternMarch.Engine;

/// <summary>How far a letter covers each pixel. Left and Top lead from the pen to the first pixel, y down.</summary>
sealed class Coverage(int left, int top, int width, int height)
{
    internal int Left { get; } = left;
    internal int Top { get; } = top;
    internal int Width { get; } = width;
    internal int Height { get; } = height;
    internal byte[] Pixels { get; } = new byte[width * height];

    /// <summary>The same shape, fatter by a radius in pixels on all sides: what lies behind a letter as its contour.</summary>
    internal Coverage Widen(float radius)
    {
        var rim = (int)MathF.Ceiling(radius);
        if (Pixels.Length == 0) return this;
        var wide = new Coverage(Left - rim, Top - rim, Width + 2 * rim, Height + 2 * rim);
        for (var dy = -rim; dy <= rim; dy++)
            for (var dx = -rim; dx <= rim; dx++)
            {
                var strength = Math.Clamp(radius + 0.5f - MathF.Sqrt(dx * dx + dy * dy), 0, 1);
                if (strength > 0) wide.Stamp(this, rim + dx, rim + dy, (int)(strength * 256));
            }
        return wide;
    }

    void Stamp(Coverage shape, int x, int y, int strength)
    {
        for (var row = 0; row < shape.Height; row++)
        {
            var from = shape.Pixels.AsSpan(row * shape.Width, shape.Width);
            var to = Pixels.AsSpan((row + y) * Width + x, shape.Width);
            for (var i = 0; i < from.Length; i++) to[i] = Math.Max(to[i], (byte)(from[i] * strength >> 8));
        }
    }
}
