/*
 * Walks the scene tree for the topmost touchable widget under a world point, with a Painter that
 * only tracks layer, order and clip here. Find clears the last result and starts at each active
 * root; SceneObject.FindTouched recurses and hands widgets to Test, which keeps the best so far.
 * The search lives in fields, so one must end before the next begins.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Finds what lies topmost under a point. It walks the tree as the painter does, so what shows on top is touched.</summary>
sealed class TouchFinder
{
    Vector2 point;
    Widget? best;
    (int Layer, int Order) bestRank;

    internal Painter Painter { get; } = new();

    /// <summary>Whether anything shows there now: not outside the screen, nor beside the window of a list.</summary>
    internal bool IsInSight => Painter.State.Clip.Contains(point);

    internal SceneObject? Find(Vector2 worldPoint)
    {
        // Test reads rects, so pending layout has to be settled first.
        World.Current.Layout.Run();
        (point, best) = (worldPoint, null);
        Painter.State = new PaintState(Layer: 0, Order: 0, Alpha: 1, Camera.MainView);
        var roots = World.Current.Scenes.Roots;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].IsActive) roots[i].FindTouched(this);
        return best?.Object;
    }

    internal void Test(Widget widget)
    {
        if (!widget.TakesTouches) return;
        var rank = (Painter.State.Layer, Painter.State.Order);
        // Layer counts before order, and a tie goes to the later widget: after (0, 5), another (0,
        // 5) wins, (0, 4) doesn't.
        if (best != null && rank.CompareTo(bestRank) < 0 || !widget.Rect.Contains(point)) return;
        (best, bestRank) = (widget, rank);
    }
}

public sealed partial class SceneObject
{
    internal void FindTouched(TouchFinder finder)
    {
        var painter = finder.Painter;
        var (outside, groups) = (painter.State, painter.OpenGroups);
        var isOpen = true;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsActive) continue;
            if (components[i] is IPaintScope scope) scope.Enter(painter);
            isOpen &= components[i] is not CanvasGroup { BlocksTouches: false };
        }
        // Own widgets go before children, so that children win ties. A closed or clipped object
        // hides its whole branch.
        if (isOpen && finder.IsInSight)
        {
            for (var i = 0; i < components.Count; i++)
                if (components[i] is Widget { IsActive: true } widget) finder.Test(widget);
            for (var i = 0; i < children.Count; i++)
                if (children[i].IsActive) children[i].FindTouched(finder);
        }
        // Runs for closed branches too: the next sibling must start from the parent's state.
        painter.EndGroups(groups);
        painter.State = outside;
    }
}
