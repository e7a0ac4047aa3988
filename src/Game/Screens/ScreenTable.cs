using LanternMarch.UI;
using LanternMarch.UIData;

namespace LanternMarch;

/// <summary>Which class stands behind each screen, and which view models there are. Whoever writes a screen enters it here.</summary>
public static class ScreenTable
{
    public static Template[] Screens =>
    [
        Screen<Blind>(UIID.Blind),
    ];

    public static void AddViewModels(UIDataMan models)
    {
    }

    /// <summary>A screen's template. Another program may add its own to ResourceMan.</summary>
    public static Template Screen<T>(UIID id) where T : UIObject, new() =>
        new($"{UICanvas.RESOURCE_ROOT}/{UIDef.GetName(id)}", static o => o.Add<T>().Fill());
}
