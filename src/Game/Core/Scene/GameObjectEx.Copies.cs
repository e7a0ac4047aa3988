using System.Numerics;

namespace LanternMarch;

/// <summary>
/// Copies templates and hangs objects under others. A copy is made anew by its template's recipe. "UI" operations keep
/// the local placement, the others the place in the world; both give the object, not what is below it, its parent's layer.
/// </summary>
public static partial class GameObjectEx
{
    /// <summary>A copy under the parent or at the top, with its local placement.</summary>
    public static SceneObject MakeInstance(this Template template, SceneObject? parent = null) => template.Make(parent);

    /// <summary>A copy beside its original; inactive if that is.</summary>
    public static SceneObject MakeInstance(this SceneObject template) => MakeInstance(template, template.Parent);

    public static SceneObject MakeInstance(this SceneObject template, SceneObject? parent) =>
        RecipeOf(template).Make(parent, active: template.ActiveSelf);

    public static T? MakeInstance<T>(this Template template, SceneObject? parent = null) where T : class => template.Make(parent).Find<T>();
    public static T? MakeInstance<T>(this SceneObject template) where T : class => MakeInstance(template).Find<T>();

    public static T? MakeInstance<T>(this SceneObject template, SceneObject? parent) where T : class =>
        MakeInstance(template, parent).Find<T>();

    public static SceneObject NewChild(this SceneObject parent, Template template) =>
        WithLayerOf(parent, template.Make(parent, keepWorld: true));

    public static SceneObject NewUIChild(this SceneObject parent, Template template) => WithLayerOf(parent, template.Make(parent));

    public static void Add3DChild(this SceneObject parent, SceneObject child) => Attach(parent, child, keepWorld: true);
    public static void AddUIChild(this SceneObject parent, SceneObject child) => Attach(parent, child, keepWorld: false);

    /// <summary>A new empty object in the middle of the world.</summary>
    public static SceneObject AppendChild(this SceneObject node, string name)
    {
        var child = new SceneObject(name);
        child.SetParent(node);
        return child;
    }

    /// <summary>Back to its parent's own place, upright and in its own size; under another parent first, if one is given.</summary>
    public static void ResetTransform(this SceneObject obj, SceneObject? parent = null)
    {
        if (parent != null) parent.Add3DChild(obj);
        (obj.LocalPosition, obj.LocalRotation, obj.LocalTurn, obj.LocalScale) = (Vector3.Zero, 0, 0, Vector3.One);
    }

    static void Attach(SceneObject parent, SceneObject child, bool keepWorld) => WithLayerOf(parent, child).SetParent(parent, keepWorld);

    static SceneObject WithLayerOf(SceneObject parent, SceneObject child)
    {
        child.Layer = parent.Layer;
        return child;
    }

    static Template RecipeOf(SceneObject original) => original.Template ?? throw new InvalidOperationException(
        $"'{original.Name}' can't be copied, as no template made it: make it with one.");
}
