/*
 * Makes objects from templates and finds nodes in their trees. The ways to instantiate end in
 * Make, which names and places the new object; the generic ones then look up a component in it.
 * The searches by name rest on FindDown, and GetBoneTransform tries several names through it. A
 * search that finds nothing gives null, so callers have to check.
 */
using System.Numerics;

namespace LanternMarch.DirizuroCommon;

public enum BONE_TYPE { NONE = 0, HEAD = 1, PELVIS = 2, HAND_LEFT = 3, HAND_RIGHT = 4, FOOT_LEFT = 5, FOOT_RIGHT = 6 }

/// <summary>Helpers that are useful in any project.</summary>
public static partial class DevCommon
{
    public static T CreateObject<T>(string name, SceneObject? parent = null) where T : Component, new() => new SceneObject(name, parent).Add<T>();

    /// <summary>Copies an object, by making one more from its template.</summary>
    public static SceneObject InstantiateFromMemory(SceneObject node, string name, Vector3 position, float rotation, SceneObject? parent = null) =>
        Make(node.Template ?? throw new ArgumentException($"'{node.Name}' was made by hand, and can't be copied."), name, position, rotation, parent);

    /// <summary>
    /// Needs a T that the template itself brings, because the copy is made from the template and
    /// not from the component passed in.
    /// </summary>
    public static T InstantiateFromMemory<T>(T component, string name, Vector3 position, float rotation, SceneObject? parent = null)
        where T : Component => InstantiateFromMemory(component.Object, name, position, rotation, parent).Find<T>()!;

    /// <summary>Null if there is no such template.</summary>
    public static SceneObject? InstantiateFromResource(string path, string name, Vector3 position, float rotation, SceneObject? parent = null) =>
        ResourceLoader.Load<Template>(path) is { } template ? Make(template, name, position, rotation, parent) : null;

    public static T? InstantiateFromResource<T>(string path, string name, SceneObject? parent) where T : Component =>
        InstantiateFromResource<T>(path, name, Vector3.Zero, 0, parent);

    /// <summary>
    /// Null means either that there is no template at the path or that no T was found in the new
    /// object.
    /// </summary>
    public static T? InstantiateFromResource<T>(string path, string name, Vector3 position, float rotation, SceneObject? parent = null)
        where T : Component
    {
        if (InstantiateFromResource(path, name, position, rotation, parent) is not { } made) return null;
        // Only the generic overloads do this. The plain one leaves the scale that the template
        // gave.
        made.LocalScale = Vector3.One;
        return made.Find<T>();
    }

    /// <summary>The nearest component above the node, never its own.</summary>
    public static T? GetParentComponent<T>(SceneObject node) where T : Component => node.Parent?.FindUp<T>();

    /// <summary>By a name or a path.</summary>
    public static SceneObject? GetChild(SceneObject root, string name)
    {
        var child = root.Child(name);
        // Reports the missing name. The result can still be null after it.
        DevDebug.Assert(child != null, "{0} not found", name);
        return child;
    }

    /// <summary>
    /// The parent itself is tested too, and comes first.
    /// </summary>
    public static SceneObject? FindHierachyTmByNameEquals(SceneObject parent, string name) => FindDown(parent, node => node.Name == name);

    public static SceneObject? FindHierachyTmByNameContains(SceneObject parent, string text) =>
        FindDown(parent, node => node.Name.Contains(text, StringComparison.Ordinal));

    /// <summary>Finds a bone by any of the four names that rigs give it.</summary>
    public static SceneObject? GetBoneTransform(SceneObject root, BONE_TYPE bone)
    {
        // The head is spelled out because its names end in HeadNub, in another order than Named
        // gives. NONE, or a value outside the enum, looks for the root's own name and so returns
        // the root.
        string[] names = bone switch
        {
            BONE_TYPE.HEAD => ["Bip01_HeadNub", "Bip01 HeadNub", "Bip001 HeadNub", "Bip001_HeadNub"],
            BONE_TYPE.PELVIS => Named("Pelvis"),
            BONE_TYPE.HAND_LEFT => Named("L Hand"),
            BONE_TYPE.HAND_RIGHT => Named("R Hand"),
            BONE_TYPE.FOOT_LEFT => Named("L Foot"),
            BONE_TYPE.FOOT_RIGHT => Named("R Foot"),
            _ => [root.Name],
        };
        // Searches the whole tree for one name before trying the next, so the order of names
        // outweighs the depth: a deep "Bip01 Pelvis" wins over a "Bip001 Pelvis" near the root.
        // Select is lazy, so the search ends with the first hit.
        return names.Select(each => FindHierachyTmByNameEquals(root, each)).FirstOrDefault(found => found != null);

        // "L Hand" becomes "Bip01 L Hand", "Bip01_L_Hand", "Bip001 L Hand" and "Bip001_L_Hand".
        // Replace changes all spaces, also the one inside the bone's name.
        static string[] Named(string bone) =>
        [
            $"Bip01 {bone}", $"Bip01 {bone}".Replace(' ', '_'), $"Bip001 {bone}", $"Bip001 {bone}".Replace(' ', '_'),
        ];
    }

    public static SceneObject? GetHeadTransform(SceneObject root) => GetBoneTransform(root, BONE_TYPE.HEAD);
    public static SceneObject? GetPelvisTransform(SceneObject root) => GetBoneTransform(root, BONE_TYPE.PELVIS);

    /// <summary>
    /// Sets the node and everything below it, whatever layers the children had.
    /// </summary>
    public static void ChangeAllLayers(SceneObject node, int layer)
    {
        node.Layer = layer;
        foreach (var child in node.Children) ChangeAllLayers(child, layer);
    }

    /// <summary>
    /// Goes depth first: a node before its children, and a child's whole branch before the next
    /// child. Later branches aren't visited once one has a match.
    /// </summary>
    static SceneObject? FindDown(SceneObject node, Predicate<SceneObject> isIt) =>
        isIt(node) ? node : node.Children.Select(child => FindDown(child, isIt)).FirstOrDefault(found => found != null);

    /// <summary>Position and rotation are relative to the parent, if there is one.</summary>
    static SceneObject Make(Template template, string name, Vector3 position, float rotation, SceneObject? parent)
    {
        // The parent is given first, so that the local position and rotation set next are relative
        // to it.
        var made = template.Make(parent);
        (made.Name, made.LocalPosition, made.LocalRotation) = (name, position, rotation);
        return made;
    }
}
