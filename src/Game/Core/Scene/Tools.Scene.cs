namespace LanternMarch;

public static partial class Tools
{
    /// <summary>The names from the top of the tree down to the object: "Canvas\Frame\Title".</summary>
    public static string GetHierarchy(SceneObject? obj) => Path(obj, "\\");

    /// <summary>The same with "/".</summary>
    public static string GetFullPath(SceneObject obj) => Path(obj, "/");

    /// <summary>A copy in its parent's own place, upright and in its own size.</summary>
    public static SceneObject AddChild(SceneObject? parent, Template template)
    {
        var copy = template.Make();
        if (parent != null) copy.ResetTransform(parent);
        return copy;
    }

    static string Path(SceneObject? obj, string separator) =>
        obj == null ? "" : obj.Parent == null ? obj.Name : Path(obj.Parent, separator) + separator + obj.Name;
}
