using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Finds what lies topmost under a point. It walks the tree as the painter does, so what shows on top is touched.</summary>
sealed class TouchFinder
{
    readonly Painter painter = new();
    Vector2 point;
    Widget? best;
    (int Layer, int Order) bestRank;
    readonly Action<Widget> test;

    internal TouchFinder() => test = Test;

    internal SceneObject? Find(Vector2 worldPoint)
    {
        World.Current.Layout.Run();
        (point, best) = (worldPoint, null);
        painter.State = new PaintState(Layer: 0, Order: 0, Alpha: 1, Box.Everything);
        var roots = World.Current.Scenes.Roots;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].IsActive) roots[i].FindTouched(painter, test);
        return best?.Object;
    }

    void Test(Widget widget)
    {
        if (!widget.TakesTouches || !painter.State.Clip.Contains(point)) return;
        var rank = (painter.State.Layer, painter.State.Order);
        if (best != null && rank.CompareTo(bestRank) < 0 || !widget.Rect.Contains(point)) return;
        (best, bestRank) = (widget, rank);
    }
}

public sealed partial class SceneObject
{
    internal void FindTouched(Painter painter, Action<Widget> test)
    {
        var (outside, groups) = (painter.State, painter.OpenGroups);
        var isOpen = true;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsActive) continue;
            if (components[i] is IPaintScope scope) scope.Enter(painter);
            isOpen &= components[i] is not CanvasGroup { BlocksTouches: false };
        }
        if (isOpen)
        {
            for (var i = 0; i < components.Count; i++)
                if (components[i] is Widget { IsActive: true } widget) test(widget);
            for (var i = 0; i < children.Count; i++)
                if (children[i].IsActive) children[i].FindTouched(painter, test);
        }
        painter.EndGroups(groups);
        painter.State = outside;
    }
}
