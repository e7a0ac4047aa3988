namespace LanternMarch;

/// <summary>A load that waits, runs or has ended.</summary>
public interface ILoadingInfo
{
    string name { get; }
    bool isDone { get; }

    /// <summary>From 0 to 1.</summary>
    float progress { get; }

    /// <summary>Null until the load has ended, and if there is no such asset.</summary>
    object? asset { get; }

    T? GetAsset<T>() where T : class;

    /// <summary>A load has one pair of callbacks: setting them replaces those of others who wait for the same load.</summary>
    void SetCallback(Action<float>? onProgress, Action<ILoadingInfo>? onFinish);

    Routine WaitForDone();
}

/// <summary>One load of <see cref="ResourceLoader"/>. A routine can wait for it.</summary>
public abstract class LoadingInfo(string name) : CustomWait, ILoadingInfo
{
    Action<float>? _onProgress;
    Action<ILoadingInfo>? _onFinish;

    public string name { get; } = name;
    internal abstract string key { get; }
    public abstract bool isDone { get; }
    public abstract float progress { get; }
    public abstract object? asset { get; }
    public sealed override bool KeepWaiting => !isDone;

    public T? GetAsset<T>() where T : class => asset as T;

    public void SetCallback(Action<float>? onProgress, Action<ILoadingInfo>? onFinish) => (_onProgress, _onFinish) = (onProgress, onFinish);

    public Routine WaitForDone()
    {
        return ResourceLoader.In.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return this;
        }
    }

    internal abstract void StartLoading();

    /// <summary>Called each frame while it runs. True at the end.</summary>
    internal bool Update()
    {
        _onProgress?.Invoke(progress);
        if (!isDone) return false;
        _onFinish?.Invoke(this);
        return true;
    }

    internal void StopLoading() => SetCallback(null, null);
}
