namespace LanternMarch;

/// <summary>A manager that is a plain object, made on first use.</summary>
public abstract class SingletonPure<T> where T : SingletonPure<T>, new()
{
    static readonly WorldLocal<T?> instance = new();

    public static T In => instance.Value ?? Make();

    static T Make()
    {
        // Known before it is set up, so that Initialize may use In.
        var made = instance.Value = new T();
        made.Initialize();
        return made;
    }

    protected virtual void Initialize() { }

    /// <summary>Forgets the instance; the next use makes a new one.</summary>
    public virtual void Destroy() => instance.Value = null;
}
