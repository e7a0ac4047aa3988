using LanternMarch.UI;

namespace LanternMarch;

public enum UIModelKind { None, Hunters, Max }

/// <summary>A kind's one model, made when it is first asked for.</summary>
public sealed class UIModelInfo(UIModelKind uiDataKind)
{
    public UIModelKind kind => uiDataKind;
    public IUIModel? instance { get; private set; }

    public IUIModel GetInstance(bool forceReload = false) => instance = forceReload ? CreateInstance() : instance ?? CreateInstance();

    public IUIModel CreateInstance()
    {
        IUIModel made = kind switch
        {
            UIModelKind.Hunters => new UI.Models.Hunters(),
            _ => throw new InvalidOperationException($"Screens of the kind {kind} have no model."),
        };
        made.Init(this);
        return made;
    }
}

/// <summary>The models of all screens that have one, for as long as the game runs.</summary>
public sealed class UIModelMan : Singleton<UIModelMan>
{
    readonly Dictionary<UIModelKind, UIModelInfo> infos = [];

    UIModelMan() => PrimTools.ForEachEnum<UIModelKind>(kind => infos.Add(kind, new UIModelInfo(kind)));

    public void Init() => infos.Clear();

    public IUIModel? Get(UIModelKind modelKind) => GetInfo(modelKind)?.GetInstance();

    public UIModelInfo? GetInfo(UIModelKind modelKind)
    {
        if (infos.GetValueOrDefault(modelKind) is { } info) return info;
        Log.UI.E("not found - {0}", modelKind);
        return null;
    }

    public UIModelKind GetDataKind(Type type) => PrimTools.ToEnum<UIModelKind>(type.Name, ignoreCase: false);
}

public static class UIModelKindEx
{
    public static IUIModel? Get(this UIModelKind kind) => UIModelMan.In.Get(kind);

    /// <summary>Null for a model of another class.</summary>
    public static T? Get<T>(this UIModelKind kind) where T : class, IUIModel => Get(kind) as T;
}
