namespace LanternMarch;

/// <summary>A manager that is a plain object which only this class can make: its one constructor is not public.</summary>
public abstract class Singleton<T> where T : Singleton<T>
{
    static readonly WorldLocal<T?> _instance = new();

    public static T In => _instance.Value ?? EarlyInit();

    /// <summary>Makes the instance now, for managers that must be there before anyone asks.</summary>
    public static T EarlyInit() => _instance.Value ??= MakeInstance();

    static T MakeInstance()
    {
        if (typeof(T).GetConstructors().Length > 0)
            throw new InvalidOperationException(
                $"{typeof(T).Name} has at least one accesible ctor making it impossible to enforce singleton behaviour");
        return (T)Activator.CreateInstance(typeof(T), nonPublic: true)!;
    }
}
