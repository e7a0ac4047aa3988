namespace LanternMarch;

/// <summary>
/// A manager that usually stands in its scene and ends with it. Made on first use if there is none, and then kept
/// across scenes. Copies may live: the first one stays the instance.
/// </summary>
public abstract class MonoSingleton<TSelfType> : Component where TSelfType : MonoSingleton<TSelfType>, new()
{
    static readonly WorldLocal<TSelfType?> instance = new();

    public static TSelfType In => instance.Value is { IsDestroyed: false } known ? known : FindOrMake();

    public static bool HasInstance => instance.Value.Alive();

    static TSelfType FindOrMake() =>
        instance.Value = World.Current.Scenes.Find<TSelfType>() ?? ManagerObject.Make<TSelfType>(typeof(TSelfType).Name);

    protected override void Awake() => _ = In;
}
