namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    Rect? rect;

    /// <summary>Its place and size in the interface; an object gets one when it is first asked for.</summary>
    public Rect Rect => rect ??= Find<Rect>() ?? Add<Rect>();

    internal bool HasRect => rect != null;

    internal int ChildCount => children.Count;

    /// <summary>The child's rect, if the child is one of those that a layout places.</summary>
    internal Rect? LaidOutChild(int index) =>
        children[index] is { activeSelf: true, rect: { IsFree: false } child } ? child : null;

    internal Rect? ChildRect(int index) => children[index].rect;

    partial void SiblingsChanged()
    {
        Parent?.rect?.Touch();
        rect?.Adopt();
    }
}
