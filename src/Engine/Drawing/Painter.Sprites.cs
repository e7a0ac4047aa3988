using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class Painter
{
    public void Add(in Stamp stamp)
    {
        var sprite = stamp.Sprite;
        if (stamp.Tiles) AddTiles(stamp);
        else if (sprite.Slice == default || stamp.Area.Size == sprite.Size) AddWhole(stamp);
        else AddSlices(stamp);
    }

    /// <summary>Some pictures stand out beyond their own size: a hat above a card.</summary>
    void AddWhole(in Stamp stamp)
    {
        var (sprite, area) = (stamp.Sprite, stamp.Area);
        var scale = area.Size / sprite.Size;
        var (offset, size) = (sprite.TrimOffset * scale, sprite.TrimSize * scale);
        var lowerLeft = new Vector2(area.Min.X + offset.X, area.Max.Y - offset.Y - size.Y);
        AddPiece(stamp, new Box(sprite.TrimOffset, sprite.TrimOffset + sprite.TrimSize), new Box(lowerLeft, lowerLeft + size));
    }

    /// <summary>
    /// Adds a sprite in its own size, its pivot on the place's origin. The short way, for plain sprites and the many parts of
    /// figures and clouds.
    /// </summary>
    public void Add(Sprite sprite, in Matrix3x2 place, in Colour colour, in Look look)
    {
        var (source, page) = (sprite.Source, new Vector2(sprite.Page.Width, sprite.Page.Height));
        var corner = Vector2.Transform(new Vector2(sprite.TrimOffset.X - sprite.Pivot.X, sprite.Pivot.Y - sprite.TrimOffset.Y), place);
        var across = new Vector2(place.M11, place.M12) * sprite.TrimSize.X;
        var down = new Vector2(place.M21, place.M22) * -sprite.TrimSize.Y;
        var from = new Vector2(source.X, source.Y) / page;
        var to = new Vector2(source.X + source.Width, source.Y + source.Height) / page;
        Add(new Quad
        {
            Page = sprite.Page, Colour = colour, Look = look,
            P0 = corner, P1 = corner + across, P2 = corner + across + down, P3 = corner + down,
            T0 = from, T1 = new(to.X, from.Y), T2 = to, T3 = new(from.X, to.Y),
        });
    }

    void AddTiles(in Stamp stamp)
    {
        var (area, tile) = (stamp.Area, stamp.Sprite.Size);
        var shift = new Vector2(Wrap(stamp.Offset.X, tile.X), Wrap(stamp.Offset.Y, tile.Y));
        for (var x = area.Min.X + shift.X; x < area.Max.X; x += tile.X)
            for (var y = area.Min.Y + shift.Y; y < area.Max.Y; y += tile.Y)
            {
                var whole = new Box(new Vector2(x, y), new Vector2(x, y) + tile);
                var part = whole.And(area);
                var source = new Box(new Vector2(part.Min.X - x, whole.Max.Y - part.Max.Y), new Vector2(part.Max.X - x, whole.Max.Y - part.Min.Y));
                if (stamp.Sprite.Skyline.IsEmpty) AddPiece(stamp, source, part);
                else AddColumns(stamp, source, part);
            }
    }

    void AddColumns(in Stamp stamp, in Box source, in Box target)
    {
        var tops = stamp.Sprite.Skyline;
        var width = stamp.Sprite.Size.X / tops.Length;
        for (var i = (int)(source.Min.X / width); i < tops.Length && i * width < source.Max.X; i++)
        {
            var column = source.And(new Box(new Vector2(i * width, tops[i]), new Vector2((i + 1) * width, source.Max.Y)));
            if (column.IsEmpty) continue;
            var left = target.Min.X + column.Min.X - source.Min.X;
            AddPiece(stamp, column, new Box(new Vector2(left, target.Min.Y), new Vector2(left, target.Min.Y) + column.Size));
        }
    }

    /// <summary>The offset of the first tile: from one tile's length before the edge up to the edge.</summary>
    static float Wrap(float offset, float length) => offset - MathF.Ceiling(offset / length) * length;

    void AddSlices(in Stamp stamp)
    {
        var (sprite, area, slice) = (stamp.Sprite, stamp.Area, stamp.Sprite.Slice);
        // Where the area is smaller than the margins, they shrink with it.
        var narrow = Math.Min(1, area.Size.X / (slice.Left + slice.Right));
        var low = Math.Min(1, area.Size.Y / (slice.Top + slice.Bottom));
        ReadOnlySpan<float> across = [0, slice.Left, sprite.Size.X - slice.Right, sprite.Size.X];
        ReadOnlySpan<float> down = [0, slice.Top, sprite.Size.Y - slice.Bottom, sprite.Size.Y];
        ReadOnlySpan<float> toAcross = [area.Min.X, area.Min.X + slice.Left * narrow, area.Max.X - slice.Right * narrow, area.Max.X];
        ReadOnlySpan<float> toDown = [area.Max.Y, area.Max.Y - slice.Top * low, area.Min.Y + slice.Bottom * low, area.Min.Y];
        var inset = StretchInset(sprite, area.Size);
        for (var y = 0; y < 3; y++)
            for (var x = 0; x < 3; x++)
            {
                var trim = inset * new Vector2(x % 2, y % 2);
                AddPiece(stamp,
                    new Box(new Vector2(across[x], down[y]) + trim, new Vector2(across[x + 1], down[y + 1]) - trim),
                    new Box(new Vector2(toAcross[x], toDown[y + 1]), new Vector2(toAcross[x + 1], toDown[y])));
            }
    }

    /// <summary>
    /// A stretched piece begins in the middle of its first pixel and ends in that of its last. Otherwise the margins beside
    /// it, mixed into these pixels, would be stretched with them.
    /// </summary>
    static Vector2 StretchInset(Sprite sprite, Vector2 size)
    {
        var pixel = sprite.TrimSize / new Vector2(sprite.Source.Width, sprite.Source.Height);
        var middle = sprite.Size - new Vector2(sprite.Slice.Left + sprite.Slice.Right, sprite.Slice.Top + sprite.Slice.Bottom);
        var inset = Vector2.Min(pixel / 2, middle * 0.49f);
        return new Vector2(size.X > sprite.Size.X ? inset.X : 0, size.Y > sprite.Size.Y ? inset.Y : 0);
    }

    /// <summary>Lays a part of the picture, measured in it from its upper left corner down, into a part of the area.</summary>
    void AddPiece(in Stamp stamp, in Box source, in Box target)
    {
        var sprite = stamp.Sprite;
        var visible = source.And(new Box(sprite.TrimOffset, sprite.TrimOffset + sprite.TrimSize));
        if (visible.IsEmpty || target.IsEmpty) return;

        var scale = target.Size / source.Size;
        var min = (visible.Min - source.Min) * scale;
        var max = (visible.Max - source.Min) * scale;
        var (left, top, right, bottom) = (target.Min.X + min.X, target.Max.Y - min.Y, target.Min.X + max.X, target.Max.Y - max.Y);

        var pageSize = new Vector2(sprite.Page.Width, sprite.Page.Height);
        var corner = new Vector2(sprite.Source.X, sprite.Source.Y) / pageSize;
        var density = new Vector2(sprite.Source.Width, sprite.Source.Height) / sprite.TrimSize / pageSize;
        var from = corner + (visible.Min - sprite.TrimOffset) * density;
        var to = corner + (visible.Max - sprite.TrimOffset) * density;

        var quad = new Quad
        {
            Page = sprite.Page, Colour = stamp.Colour, Look = stamp.Look,
            P0 = new(left, top), P1 = new(right, top), P2 = new(right, bottom), P3 = new(left, bottom),
            T0 = from, T1 = new(to.X, from.Y), T2 = to, T3 = new(from.X, to.Y),
        };
        if (stamp.Filling.From == FillFrom.Everywhere) Add(quad, stamp.Place);
        else AddFilled(quad, stamp);
        AddShine(quad, stamp.Place, stamp.Area, stamp.Shine);
    }

    /// <summary>Adds a quad whose corners are still in the space that the matrix takes into the world.</summary>
    public void Add(in Quad quad, in Matrix3x2 place)
    {
        var placed = quad;
        placed.P0 = Vector2.Transform(quad.P0, place);
        placed.P1 = Vector2.Transform(quad.P1, place);
        placed.P2 = Vector2.Transform(quad.P2, place);
        placed.P3 = Vector2.Transform(quad.P3, place);
        Add(placed);
    }
}
