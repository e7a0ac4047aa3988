namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    Rect? rect;

    /// <summary>Its place and size in the interface; an object gets one when it is first asked for.</summary>
    public Rect Rect => rect ??= Find<Rect>() ?? Add<Rect>();

    /// <summary>Null as long as nobody asked for one.</summary>
    internal Rect? OwnRect => rect;

    /// <summary>The child's rect, if the child is one of those that a layout places.</summary>
    internal Rect? LaidOutChild(int index) =>
        children[index] is { activeSelf: true, rect: { IsFree: false } child } ? child : null;

    partial void SiblingsChanged()
    {
        Parent?.rect?.Invalidate();
        rect?.Adopt();
    }
}
