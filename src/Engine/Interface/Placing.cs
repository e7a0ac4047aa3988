using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Puts parts together and in their places. Each call returns the part, so that a view stays one expression.</summary>
public static class Placing
{
    /// <summary>Hangs parts under this one, in their order. Null stands for a part that isn't wanted this time.</summary>
    public static T With<T>(this T part, params ReadOnlySpan<Component?> children) where T : Component
    {
        foreach (var child in children) child?.Object.SetParent(part.Object, keepWorld: false);
        return part;
    }

    /// <summary>
    /// At an edge, a corner or the middle of its parent. The distances lead inwards; from the middle, to the right and up.
    /// </summary>
    public static T At<T>(this T part, Align place, float x = 0, float y = 0) where T : Component
    {
        var (rect, share) = (part.Object.Rect, place.Share());
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = share;
        rect.Offset = new Vector2(share.X > 0.5f ? -x : x, share.Y > 0.5f ? -y : y);
        return part;
    }

    /// <summary>As large as its parent but for these margins.</summary>
    public static T Fill<T>(this T part, float left, float top, float right, float bottom) where T : Component
    {
        var rect = part.Object.Rect;
        rect.FitWidth = rect.FitHeight = false;
        rect.Fill(new Margins(left, top, right, bottom));
        return part;
    }

    public static T Fill<T>(this T part, float margin = 0) where T : Component => part.Fill(margin, margin, margin, margin);

    /// <summary>Along an edge of its parent: top, right, bottom or left. So thick, and as long as the parent but for the margins.</summary>
    public static T Dock<T>(
        this T part, Align edge, float thickness, float left = 0, float top = 0, float right = 0, float bottom = 0) where T : Component
    {
        var (rect, share) = (part.Object.Rect, edge.Share());
        var axis = share.X == 0.5f ? 1 : 0;
        part.Fill(left, top, right, bottom);
        rect.Pivot = Along(rect.Pivot, share);
        (rect.AnchorMin, rect.AnchorMax) = (Along(rect.AnchorMin, share), Along(rect.AnchorMax, share));
        rect.Extra = Along(rect.Extra, new Vector2(thickness));
        rect.Offset = Along(rect.Offset, new Vector2(share.X > 0.5f ? -right : left, share.Y > 0.5f ? -top : bottom));
        return part;

        Vector2 Along(Vector2 old, Vector2 changed) => axis == 0 ? old with { X = changed.X } : old with { Y = changed.Y };
    }

    public static T Width<T>(this T part, float width) where T : Component
    {
        part.Object.Rect.Width = width;
        return part;
    }

    public static T Height<T>(this T part, float height) where T : Component
    {
        part.Object.Rect.Height = height;
        return part;
    }

    public static T Size<T>(this T part, float width, float height) where T : Component => part.Width(width).Height(height);

    /// <summary>As large as what it holds.</summary>
    public static T Fit<T>(this T part) where T : Component
    {
        part.Object.Rect.FitWidth = part.Object.Rect.FitHeight = true;
        return part;
    }

    /// <summary>Takes a share of the room left in its row or column.</summary>
    public static T Grow<T>(this T part, float share = 1) where T : Component
    {
        part.Object.Rect.Grow = share;
        return part;
    }

    /// <summary>Keeps to its own place where a layout places its siblings: a badge, a background.</summary>
    public static T Free<T>(this T part) where T : Component
    {
        part.Object.Rect.IsFree = true;
        return part;
    }

    public static T Padding<T>(this T layout, float left, float top, float right, float bottom) where T : LayoutGroup
    {
        layout.Padding = new Margins(left, top, right, bottom);
        return layout;
    }

    public static T Padding<T>(this T layout, float all) where T : LayoutGroup => layout.Padding(all, all, all, all);

    /// <summary>Keeps a text to one line: where room is short its letters become smaller, down to a size, and then it is cut.</summary>
    public static Label OneLine(this Label label, float smallest = 0)
    {
        (label.Wrap, label.Cut, label.SmallestSize, label.Align) = (false, true, smallest, Align.Left);
        return label;
    }

    /// <summary>Where a text stands in its rect.</summary>
    public static Label Aligned(this Label label, Align place)
    {
        label.Align = place;
        return label;
    }

    public static T Named<T>(this T part, string name) where T : Component
    {
        part.Object.Name = name;
        return part;
    }

    public static T Hidden<T>(this T part) where T : Component
    {
        part.Object.SetActive(false);
        return part;
    }

    /// <summary>Adds one more component to the part's object.</summary>
    public static T Also<T, TMore>(this T part, Action<TMore>? setUp = null) where T : Component where TMore : Component, new()
    {
        part.Object.Add(setUp);
        return part;
    }
}
