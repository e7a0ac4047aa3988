using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UIHunters;

namespace LanternMarch;

/// <summary>Which class stands behind each screen, and which view models there are. Whoever writes a screen enters it here.</summary>
public static class ScreenTable
{
    const string LastLayer = "UI_9";

    // Screens may reach the last layer too, and have parts with orders of their own.
    const int AboveScreens = 1000;

    public static Template[] Screens =>
    [
        Screen<Blind>(UIID.Blind),
        Screen<GameLoading>(UIID.GameLoading),
        Screen<Pan_Loading>(UIID.Pan_Loading),
        Screen<Pop_InventoryLoading>(UIID.Pop_InventoryLoading),
        Screen<Pop_NoticeAlert>(UIID.Pop_NoticeAlert),
        Screen<Pop_NoticeBox>(UIID.Pop_NoticeBox),
        Screen<Pop_NoticeDeadLock>(UIID.Pop_NoticeDeadLock),
        Screen<Pop_NoticeSlideBar>(UIID.Pop_NoticeSlideBar),
        Screen<Pop_Reward>(UIID.Pop_Rewards),
        Screen<Pop_Reward>(UIID.Pop_RewardSingle),
    ];

    /// <summary>What lies above all screens, the nearest last: a dialog can always be answered.</summary>
    public static Template[] Overlays =>
    [
        Overlay<Fader>(1), Overlay<Disconnected>(2), Overlay<WebLoading>(3), Overlay<ShortMsg>(4), Overlay<PopupMsg>(5),
    ];

    public static void AddViewModels(UIDataMan models)
    {
    }

    /// <summary>A screen's template. Another program may add its own to ResourceMan.</summary>
    public static Template Screen<T>(UIID id) where T : UIObject, new() =>
        new($"{UICanvas.RESOURCE_ROOT}/{UIDef.GetName(id)}", static o => o.Add<T>().Fill());

    static Template Overlay<T>(int place) where T : Overlay<T>, new() => new(UI.Overlay<T>.RESOURCE_PATH, o =>
    {
        o.Add<Canvas>(c => (c.Layer, c.Order) = (LastLayer, AboveScreens + place));
        o.Add<T>();
    });
}
