namespace LanternMarch.UIData;

/// <summary>A kind's entry, and its view model once that is made.</summary>
public sealed class UIDataInfo(UIDataKind uiDataKind, Func<IUIHandler> create)
{
    public UIDataKind uiDataKind { get; } = uiDataKind;
    public IUIHandler? instance { get; private set; }

    public string GetAssetName() => uiDataKind.ToString();
    public IUIHandler CreateInstance() => create();

    /// <summary>Gives the one that is there, or makes it. With forceReload, always makes a new one.</summary>
    public IUIHandler CreateInstance(bool forceReload) => forceReload || instance == null ? CreateDirect() : instance;

    public IUIHandler CreateDirect()
    {
        instance = CreateInstance();
        instance.Init(this);
        return instance;
    }
}

/// <summary>All view models of the running game.</summary>
public sealed class UIDataMan : Singleton<UIDataMan>
{
    readonly Dictionary<string, UIDataInfo> dataInfos = [];
    readonly List<Action> changed = [];

    UIDataMan() => World.Current.Each(Phase.LateUpdates, PushChanged);

    /// <summary>Enters a view model under the kind of its name.</summary>
    public void Add<T>() where T : IUIHandler, new()
    {
        var info = new UIDataInfo(GetDataKind(typeof(T)), static () => new T());
        dataInfos.Add(info.GetAssetName(), info);
    }

    public void CreateInstanceAll(bool forceReload)
    {
        foreach (var info in dataInfos.Values) info.CreateInstance(forceReload);
    }

    public UIDataInfo? GetInfo(UIDataKind uidataKind) => GetInfo(uidataKind.ToString());

    public UIDataInfo? GetInfo(string uidataKind)
    {
        if (dataInfos.GetValueOrDefault(uidataKind) is { } info) return info;
        Log.UI.E("not found - {0}", uidataKind);
        return null;
    }

    public IUIHandler? Get(string uidataKind) => GetInfo(uidataKind)?.instance;
    public IUIHandler? Get(UIDataKind uidataKind) => GetInfo(uidataKind)?.instance;

    public static UIDataKind GetDataKind(Type type) => PrimTools.ToEnum<UIDataKind>(type.Name, ignoreCase: false);

    internal T? Find<T>() where T : class => dataInfos.GetValueOrDefault(typeof(T).Name)?.instance as T;

    internal T CreateDirect<T>() where T : class, IUIHandler, new()
    {
        Log.UI.W("UIData('{0}') is not created. Trying to create directly.", typeof(T).Name);
        if (!dataInfos.ContainsKey(typeof(T).Name)) Add<T>();
        return (T)dataInfos[typeof(T).Name].CreateDirect();
    }

    /// <summary>Calls it once before the next picture is drawn, however often this is asked for.</summary>
    internal void PushSoon(Action push)
    {
        if (!changed.Contains(push)) changed.Add(push);
    }

    void PushChanged()
    {
        // Only as many as wait now: a push may ask for another one, which would keep this loop going.
        for (var left = changed.Count; left > 0; left--)
        {
            var push = changed[0];
            changed.RemoveAt(0);
            try { push(); }
            catch (Exception e) { Journal.Failed(e); }
        }
    }
}
