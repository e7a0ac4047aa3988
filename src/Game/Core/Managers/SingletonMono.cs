namespace LanternMarch;

/// <summary>A manager that is one component, kept across scenes; a second copy destroys itself.</summary>
public abstract class SingletonMono<T> : SingletonMonoN<T> where T : SingletonMono<T>, new()
{
    protected sealed override void Awake()
    {
        if (HasInstance && Instance != this)
        {
            Object.Destroy();
            return;
        }
        Instance = (T)this;
        World.Current.Scenes.Keep(Object);
        base.Awake();
    }
}
