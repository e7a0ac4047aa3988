using LanternMarch.DirizuroCommon;

namespace LanternMarch.UIData;

/// <summary>
/// The base of every view model T with its data U. Its class bears the name of its kind, and SetData fills the data from what stands in the
/// record and the tables. What changes them is heard from OnOpenUI on, as long as anybody listens:
/// <code>protected override void OnOpenUI() => Hear(EVENT.REFRESH_UI, PushSoon);</code>
/// </summary>
public abstract class UIDataBase<T, U> : IUIHandler where T : UIDataBase<T, U>, new() where U : class, IUIData, new()
{
    readonly Subscriptions hearing = new();
    readonly U data = new();
    int listeners;

    /// <summary>The one instance of the running game. It is made at the game's start if ScreenTable lists it, and otherwise here.</summary>
    public static T In => UIDataMan.In.Find<T>() ?? UIDataMan.In.CreateDirect<T>();

    public static bool isLoaded => UIDataMan.In.Find<T>() != null;

    /// <summary>Always the same object, filled anew.</summary>
    public static U Db => In.data;

    public UIDataInfo? uiDataInfo { get; private set; }
    public bool isOpened => listeners > 0;

    string EventID => uiDataInfo!.uiDataKind.GetEventID();

    public virtual void Init(UIDataInfo info) => uiDataInfo = info;

    public void Opened(Call<IUIData?> refresh)
    {
        if (++listeners == 1) OnOpenUI();
        Broadcaster<IUIData?>.EnableListener(EventID, refresh);
    }

    public void Closed(Call<IUIData?> refresh)
    {
        Broadcaster<IUIData?>.DisableListener(EventID, refresh);
        if (--listeners > 0) return;
        hearing.Stop();
        OnCloseUI();
    }

    public virtual void RefreshUI() => Broadcaster<IUIData?>.SendEvent(EventID, GetData(null));

    public virtual IUIData? GetData(object? param)
    {
        if (!isOpened) return null;
        SetData(param);
        return data;
    }

    public abstract void SetData(object? param);

    /// <summary>Called when the first listener comes.</summary>
    protected virtual void OnOpenUI() { }

    /// <summary>Called when the last listener has gone.</summary>
    protected virtual void OnCloseUI() { }

    protected void Hear(string eventName, Call handler) => hearing.Hear(eventName, handler);
    protected void Hear<TArg>(string eventName, Call<TArg> handler) => hearing.Hear(eventName, handler);

    /// <summary>Refreshes once before the next picture, however often it is called: events come by the dozen.</summary>
    protected void PushSoon() => UIDataMan.In.PushSoon(RefreshUI);
}
