namespace LanternMarch.Engine;

public sealed partial class Input
{
    SceneObject? hovered;
    bool isOverWindow;

    internal bool IsOver(SceneObject thing) => thing == hovered;

    /// <summary>The mouse left the window.</summary>
    public void Leave()
    {
        world.Use();
        isOverWindow = false;
        Hover();
    }

    /// <summary>
    /// Looks for what lies under the mouse: once a picture, however often that moved, as what lies there may move too.
    /// </summary>
    void Hover()
    {
        if (isDown) return;
        var over = isOverWindow ? Hearer<IHearHover>(finder.Find(ToWorld(pointer))) : null;
        if (over == hovered) return;
        var left = hovered;
        hovered = over;
        Tell<IHearHover>(left, default, static (c, _) => c.OnHover(false));
        Tell<IHearHover>(over, default, static (c, _) => c.OnHover(true));
    }
}
