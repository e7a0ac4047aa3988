using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class Rect
{
    Vector2 size = Vector2.Zero;

    // Where the last layout put the object. If it stands elsewhere, somebody moved it since, and the offset takes that over.
    Vector2 placed;

    // The same without offset and shift. These are added anew each time: moved step by step instead, rounding errors of a long tween would
    // add up to pixels.
    Vector2 home = Vector2.Zero;
    bool isStale;

    // From a new parent or sibling index on, until the next layout: see Adopt.
    bool isAdopted = true;

    Vector2 Local
    {
        get => new(Object.LocalPosition.X, Object.LocalPosition.Y);
        set
        {
            if (value != Local) Object.LocalPosition = new Vector3(value, Object.LocalPosition.Z);
        }
    }

    Rect? Outer => Object.Parent?.OwnRect;

    /// <summary>
    /// Asks for a new layout of this and all that depends on it, before the next picture or the next question for a size.
    /// </summary>
    internal void Invalidate()
    {
        // Above a stale rect all are stale already.
        for (var at = this; !at.isStale; at = at.Outer)
        {
            at.isStale = true;
            if (at.Outer != null) continue;
            Object.World.Layout.Add(at);
            return;
        }
    }

    /// <summary>
    /// Called when the object got another parent or sibling index. If it is moved as well before the next layout, that is to keep its place
    /// in the world, and the offset follows from there.
    /// </summary>
    internal void Adopt()
    {
        if (!isAdopted) offset += Local - placed;
        (isStale, isAdopted, placed) = (false, true, Local);
        Invalidate();
    }

    internal void ArrangeAsTop()
    {
        if (Outer != null || IsDestroyed) return;
        for (var axis = 0; axis < 2; axis++)
        {
            SetSize(axis, Wanted(axis));
            Arrange(axis);
        }
        isAdopted = false;
    }

    /// <summary>Widths are settled in the whole tree before heights, as a text's height follows from its width.</summary>
    void Arrange(int axis)
    {
        var layout = Object.Find<LayoutGroup>();
        layout?.Place(axis);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i].OwnRect is not { } child) continue;
            if (layout == null || Object.LaidOutChild(i) == null) child.FollowAnchors(axis, this);
            if (child.isStale) child.Arrange(axis);
        }
        if (axis == 1) isStale = false;
    }

    void FollowAnchors(int axis, Rect outer)
    {
        var room = outer.size[axis];
        var span = anchorMax[axis] - anchorMin[axis];
        SetSize(axis, Fits(axis) ? Content(axis) : Math.Max(0, room * span + extra[axis]));
        var anchor = (anchorMin[axis] + span * pivot[axis] - outer.pivot[axis]) * room;
        var moved = Local[axis] - placed[axis];
        if (moved != 0) offset[axis] = isAdopted ? Local[axis] - shift[axis] - anchor : offset[axis] + moved;
        PutAt(axis, anchor);
    }

    /// <summary>For layouts: sets the length, and the near edge as seen from the parent's lower left corner.</summary>
    internal void Lay(int axis, float edge, float length, Rect outer)
    {
        SetSize(axis, length);
        // It was moved to keep its place in the world, but here the layout decides.
        if (isAdopted && Local[axis] != placed[axis]) offset[axis] = 0;
        PutAt(axis, edge + pivot[axis] * length - outer.pivot[axis] * outer.size[axis]);
    }

    /// <summary>The length it would have if there were room enough.</summary>
    internal float Wanted(int axis) => Fits(axis) ? Content(axis) : Math.Max(0, extra[axis]);

    internal bool Fits(int axis) => axis == 0 ? fitWidth : fitHeight;

    /// <summary>Can do with less than it wants: a text that may be cut or made smaller.</summary>
    internal bool Yields(int axis) => Fits(axis) && Object.Find<Label>() is { Cut: true } or { SmallestSize: > 0 };

    /// <summary>For measuring while a layout runs.</summary>
    internal Vector2 SizeSoFar => size;

    float Content(int axis)
    {
        try { return (Object.Find<LayoutGroup>() ?? Object.Find<IContent>())?.Measure(axis) ?? 0; }
        catch (Exception e)
        {
            Journal.Failed(e, Object);
            return 0;
        }
    }

    void SetSize(int axis, float length)
    {
        if (size[axis] == length) return;
        size[axis] = length;
        isStale = true;
    }

    void PutAt(int axis, float place)
    {
        home[axis] = place;
        var local = Local;
        local[axis] = placed[axis] = place + offset[axis] + shift[axis];
        Local = local;
        if (axis == 1) isAdopted = false;
    }
}

/// <summary>Something with a size of its own, which a rect can fit itself to.</summary>
public interface IContent
{
    /// <summary>The wanted width (axis 0), or the wanted height (axis 1) at the width that the rect now has.</summary>
    float Measure(int axis);
}
