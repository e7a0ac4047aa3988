namespace LanternMarch;

/// <summary>The object of a manager that nobody placed in a scene.</summary>
static class ManagerObject
{
    internal static T Make<T>(string name) where T : Component, new()
    {
        var holder = new SceneObject(name);
        World.Current.Scenes.Keep(holder);
        return holder.Add<T>();
    }

    /// <summary>With the namespace, but without the game's own: "Network.ServerMan".</summary>
    internal static string FullNameOf<T>() => typeof(T).FullName!.Replace("LanternMarch.", "");
}
