namespace LanternMarch.UI;

/// <summary>
/// Something above all screens that every scene has: made from its template when it is first asked for, and then kept. It stands on the
/// last layer; which of them lies above which is told by their order among the templates.
/// </summary>
public abstract class Overlay<T> : Component where T : Overlay<T>
{
    static readonly WorldLocal<T?> instance = new();

    public static string RESOURCE_PATH => $"{UICanvas.RESOURCE_ROOT}/Common/{typeof(T).Name}";

    public static T In => instance.Value.Alive() ? instance.Value : instance.Value = Load();

    /// <summary>Whether it is made and shows.</summary>
    public static bool activated => instance.Value is { IsActive: true };

    static T Load()
    {
        var template = ResourceMan.In.GetPrefab(RESOURCE_PATH) ?? throw new InvalidOperationException(
            $"There is no template '{RESOURCE_PATH}': {nameof(GameStart)}.{nameof(GameStart.Run)} brings them.");
        var made = template.Make(active: false);
        World.Current.Scenes.Keep(made);
        return made.Find<T>()!;
    }
}

/// <summary>An overlay for waits that may overlap: it shows until as many have ended as began.</summary>
public abstract class CountedOverlay<T> : Overlay<T> where T : CountedOverlay<T>
{
    int requestedCount;

    /// <summary>Begins a wait or ends one.</summary>
    public static T Show(bool isOn)
    {
        In.Count(isOn);
        return In;
    }

    public static T Show() => Show(true);
    public static T Hide() => Show(false);

    /// <summary>Begins a wait unless one is on.</summary>
    public static void ShowIf()
    {
        if (!activated) Show();
    }

    /// <summary>Ends a wait if one is on.</summary>
    public static void HideIf()
    {
        if (activated) Hide();
    }

    void Count(bool isOn)
    {
        requestedCount += isOn ? 1 : -1;
        if (isOn) Object.SetActive(true);
        else if (requestedCount <= 0) Object.SetActive(false);
    }
}
