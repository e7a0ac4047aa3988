/*
 * Shortcuts for placing scene objects, hanging them under parents, searching the tree and copying
 * a component's fields. The setters for one axis copy the whole position, replace one coordinate
 * and assign it back; those with an L work on the place relative to the parent, the others on the
 * place in the world.
 */
using System.Numerics;
using System.Reflection;

namespace LanternMarch;

/// <summary>Extensions of scene objects: places, parents, colours.</summary>
public static partial class ExtentionMethod
{
    public static void SetX(this SceneObject node, float x) => node.Position = node.Position with { X = x };
    public static void SetY(this SceneObject node, float y) => node.Position = node.Position with { Y = y };
    public static void SetZ(this SceneObject node, float z) => node.Position = node.Position with { Z = z };
    public static void SetLX(this SceneObject node, float x) => node.LocalPosition = node.LocalPosition with { X = x };
    public static void SetLY(this SceneObject node, float y) => node.LocalPosition = node.LocalPosition with { Y = y };
    public static void SetLZ(this SceneObject node, float z) => node.LocalPosition = node.LocalPosition with { Z = z };

    /// <summary>
    /// Math.Clamp throws if min is greater than max.
    /// </summary>
    public static void ClampX(this SceneObject node, int min, int max) => node.SetX(Math.Clamp(node.Position.X, min, max));
    public static void ClampY(this SceneObject node, int min, int max) => node.SetY(Math.Clamp(node.Position.Y, min, max));

    public static float GetDistanceTargetX(this SceneObject node, float x) => Math.Abs(node.Position.X - x);

    /// <summary>
    /// The reset comes second, so that zero position and unit scale count from the new parent.
    /// </summary>
    public static void SetParentTm(this SceneObject node, SceneObject parent)
    {
        node.SetParent(parent);
        node.ResetTransform();
    }

    /// <summary>
    /// Adds a component without looking for an existing one, unlike GetAdd.
    /// </summary>
    public static T SetParentTm<T>(this SceneObject node, SceneObject parent) where T : Component, new()
    {
        node.SetParentTm(parent);
        return node.Add<T>();
    }

    /// <summary>Back to the beginning, at rest.</summary>
    public static void Reposition(this ScrollView view)
    {
        view.Halt();
        view.Scrolled = 0;
    }

    public static T? GetSelfOrParentComponent<T>(this Component component) where T : class => component.Object.FindUp<T>();

    /// <summary>The first one of that name from top to bottom of the tree, the node itself included.</summary>
    public static SceneObject? FindInChild(this SceneObject node, string name)
    {
        if (node.Name == name) return node;
        // Goes down a whole branch before the next child: a match below the first child wins over
        // the second child itself.
        foreach (var child in node.Children)
            if (child.FindInChild(name) is { } found) return found;
        return null;
    }

    public static void DestroyLog(this SceneObject obj) => obj.Destroy();

    /// <summary>Copies what the component's own type declares from another of the same type.</summary>
    public static void CopyFrom(this Component component, Component source)
    {
        var type = component.GetType();
        // With differing types nothing is copied, and nothing is reported.
        if (type != source.GetType()) return;
        // Private fields are included, those of base classes are not, so the component keeps its
        // inherited state. References are copied as such: both components then share the same list
        // or object.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var field in type.GetFields(own))
            field.SetValue(component, field.GetValue(source));
    }
}
