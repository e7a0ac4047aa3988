namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    /// <summary>How large a reference pixel is in the object's own units: one of them on a canvas, an 80th elsewhere.</summary>
    internal float PixelSize => FindUp<Canvas>() == null ? 1 / Sprite.PixelsPerUnit : 1;

    /// <summary>Paints this object, then its children over it. What scopes set ends with the last child.</summary>
    internal void PaintTree(Painter painter)
    {
        var (outside, groups) = (painter.State, painter.OpenGroups);
        for (var i = 0; i < components.Count; i++)
            if (components[i] is IPaintScope && components[i].IsActive) Paint(components[i], painter, asScope: true);
        if (painter.IsInSight)
        {
            for (var i = 0; i < components.Count; i++)
                if (components[i] is Graphic { IsActive: true }) Paint(components[i], painter, asScope: false);
            for (var i = 0; i < children.Count; i++)
                if (children[i].IsActive) children[i].PaintTree(painter);
        }
        painter.EndGroups(groups);
        painter.State = outside;
    }

    static void Paint(Component component, Painter painter, bool asScope)
    {
        try
        {
            if (asScope) ((IPaintScope)component).Enter(painter);
            else painter.Paint((Graphic)component);
        }
        catch (Exception e)
        {
            // Switched off, since it would fail again in every picture.
            Journal.Failed(e, component.Object);
            component.Enabled = false;
        }
    }
}
