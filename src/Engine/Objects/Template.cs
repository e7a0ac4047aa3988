namespace LanternMarch.Engine;

/// <summary>
/// A recipe by name. Making a copy runs the recipe on an inactive object, so components awake only when the whole tree
/// stands and its fields are assigned.
/// </summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name { get; } = name;

    public SceneObject Make(SceneObject? parent = null, bool keepWorld = false, bool active = true)
    {
        var copy = new SceneObject(Name, keepWorld ? null : parent, active: false) { Template = this };
        build(copy);
        if (keepWorld && parent != null) copy.SetParent(parent);
        copy.SetActive(active);
        return copy;
    }
}
