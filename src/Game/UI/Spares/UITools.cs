namespace LanternMarch;

/// <summary>Changes which object lies over which.</summary>
public static class UITools
{
    /// <summary>Lays an object over all others of its canvas, and with it whatever it belongs to.</summary>
    public static void BringToFront(SceneObject go)
    {
        for (; go.Parent?.FindUp<Canvas>() != null; go = go.Parent) go.SiblingIndex = int.MaxValue;
    }

    /// <summary>Lays an object right behind one that hangs on the same parent.</summary>
    public static void BringBackOfSibling(SceneObject sibling, SceneObject bringTarget)
    {
        var place = sibling.SiblingIndex;
        // Coming from behind the sibling, it leaves a gap there, and the sibling moves down by one.
        bringTarget.SiblingIndex = bringTarget.SiblingIndex < place ? place - 1 : place;
    }
}
