using System.Reflection;

namespace LanternMarch;

/// <summary>Finds components and children, and logs an error where one that must be there is missing.</summary>
public static partial class GameObjectEx
{
    public static T? Get<T>(this SceneObject obj) where T : class
    {
        if (obj.Find<T>() is { } found) return found;
        obj.logE("'{0}' does not have component '{1}'", obj.Name, typeof(T).Name);
        return null;
    }

    public static T? Get<T>(this SceneObject obj, string childPath) where T : class => obj.FindChild(childPath)?.Get<T>();
    public static T? Get<T>(this Component component) where T : class => component.Object.Get<T>();
    public static T? Get<T>(this Component component, string childPath) where T : class => component.Object.Get<T>(childPath);

    /// <summary>The object's component of that type, added if it has none.</summary>
    public static T GetAdd<T>(this SceneObject obj) where T : Component, new() => obj.Find<T>() ?? obj.Add<T>();

    public static T? GetAdd<T>(this SceneObject obj, string childPath) where T : Component, new() => obj.FindChild(childPath)?.GetAdd<T>();
    public static T GetAdd<T>(this Component component) where T : Component, new() => component.Object.GetAdd<T>();

    public static T? GetAdd<T>(this Component component, string childPath) where T : Component, new() =>
        component.Object.GetAdd<T>(childPath);

    /// <summary>From the child that <see cref="FindDeepChild"/> gives; missing ones are not logged.</summary>
    public static T? GetDeep<T>(this SceneObject obj, string name) where T : class => obj.FindDeepChild(name)?.Find<T>();

    public static T? GetDeep<T>(this Component component, string name) where T : class => component.Object.GetDeep<T>(name);

    /// <summary>The object at a path of names below this one, such as "Frame/Title".</summary>
    public static SceneObject? FindChild(this SceneObject obj, string childPath)
    {
        if (obj.Child(childPath) is { } child) return child;
        obj.logE($"'{obj.Name}' does not have child '{childPath}'");
        return null;
    }

    public static SceneObject? FindChild(this Component component, string childPath) => component.Object.FindChild(childPath);

    /// <summary>
    /// A child by name or path, else one of a child's, and so on: a direct child wins over all that lie deeper.
    /// <see cref="ExtentionMethod.FindInChild"/> goes through the tree from top to bottom instead.
    /// </summary>
    public static SceneObject? FindDeepChild(this SceneObject node, string name)
    {
        if (node.Child(name) is { } own) return own;
        foreach (var child in node.Children)
            if (child.FindDeepChild(name) is { } found) return found;
        return null;
    }

    public static SceneObject GetRoot(this SceneObject obj) => obj.Root;

    /// <summary>Shows a value in a child: a sprite in its image, anything else in its text.</summary>
    public static SceneObject Set<T>(this SceneObject obj, string childPath, object value) where T : Component
    {
        var component = obj.Get<T>(childPath);
        if (component is Image image) image.Sprite = value as Sprite;
        else if (component is Label label) label.Text = value.ToString() ?? "";
        return obj;
    }

    /// <summary>Sets the field that is named like the component's object, in letters of either case.</summary>
    public static void BindObjFieldToComponent<T, K>(T obj, K component) where T : class where K : Component
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.IgnoreCase;
        obj.GetType().GetField(component.Object.Name, any)?.SetValue(obj, component);
    }
}
