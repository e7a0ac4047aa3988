using LanternMarch.DirizuroCommon;
using LanternMarch.UIData;

namespace LanternMarch;

/// <summary>View models by their kinds, for rules that make them push new data. Screens use Follow instead.</summary>
public static class UIDataIDEx
{
    public static string GetName(this UIDataKind kind) => kind.ToString();

    /// <summary>The event on which a kind's data are pushed.</summary>
    public static string GetEventID(this UIDataKind kind) => $"UIEvent{kind}";

    public static IUIHandler? GetHandler(this UIDataKind kind) => UIDataMan.In.Get(kind);

    /// <summary>To be called before GetData, which gives null while nobody listens.</summary>
    public static void EnableListen(this UIDataKind kind, Call<IUIData?> refresh) => GetHandler(kind)?.Opened(refresh);
    public static void DisableListen(this UIDataKind kind, Call<IUIData?> refresh) => GetHandler(kind)?.Closed(refresh);

    public static IUIData? GetData(this UIDataKind kind, object? param = null) => GetHandler(kind)?.GetData(param);
    public static void SetData(this UIDataKind kind, object? param) => GetHandler(kind)?.SetData(param);
    public static void RefreshUI(this UIDataKind kind) => GetHandler(kind)?.RefreshUI();
}

/// <summary>A part of a screen that shows a view model of its own, such as one of the shop's tabs.</summary>
public abstract class UIDataHan : Component
{
    public virtual void UIDataOpen(UIDataKind kind, Call<IUIData?> refresh) => kind.EnableListen(refresh);
    public virtual void UIDataClose(UIDataKind kind, Call<IUIData?> refresh) => kind.DisableListen(refresh);
    public abstract void Refresh(IUIData? data);
}
