namespace LanternMarch;

/// <summary>
/// What the canvas must know of a screen. The resource names its template below "UI/" and its instances; without a canvas it opens on
/// the main one; with an order it stays above all screens without one.
/// </summary>
public sealed record UIInfo(string resource, UIOpt option, bool pooling, UIModelKind modelKind, int? order)
{
    public string? canvas { get; init; }
}

/// <summary>The register of all screens. Which class belongs to an id is told where the templates are.</summary>
public sealed partial class UIDef : SingletonPure<UIDef>
{
    readonly Dictionary<UIID, UIInfo> defMap = new((int)UIID.Max);

    public static UIInfo? Get(UIID id) => In.defMap.GetValueOrDefault(id);

    /// <summary>By the exact name of the id.</summary>
    public static UIInfo? Get(string idstr) => Get(PrimTools.ToEnum(idstr, UIID.Max, ignoreCase: false));

    public static string? GetName(UIID id) => Get(id)?.resource;
    public static UICanvas? GetCanvas(UIID id) => UICanvas.Get(Get(id)?.canvas ?? UICanvas.MAIN_CANVAS);

    /// <summary>Enters a screen; an id can be entered only once.</summary>
    public void AddInfo(
        UIID id, string resource, UIOpt option = UIOpt.None, bool pooling = false, UIModelKind modelKind = UIModelKind.None,
        int? order = null) => defMap.Add(id, new UIInfo(resource, option, pooling, modelKind, order));
}
