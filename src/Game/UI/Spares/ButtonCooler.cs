namespace LanternMarch;

/// <summary>Keeps the button on its object from being pressed again for a while, and with it all others under the same key.</summary>
public sealed class ButtonCooler : Component
{
    static readonly WorldLocal<Dictionary<string, double>> coolers = new(() => []);

    Button button;

    public event Action? onClick;
    public string coolerKey { get; set; } = "";

    /// <summary>Real seconds.</summary>
    public float coolTime { get; set; }

    public bool isCooling => IsCooling(coolerKey);
    public float remainedSec => GetRemainedSec(coolerKey);

    public static bool IsCooling(string key) => GetRemainedSec(key) > 0;

    /// <summary>-1 if it isn't cooling.</summary>
    public static float GetRemainedSec(string key) =>
        coolers.Value.TryGetValue(key, out var end) && end > Time.RealNow ? (float)(end - Time.RealNow) : -1;

    public static void StartCooling(string key, float duration) => coolers.Value[key] = Time.RealNow + duration;

    /// <summary>Forgets the keys whose time has run out.</summary>
    public static void RemoveCooled()
    {
        foreach (var key in coolers.Value.Keys.Where(key => !IsCooling(key)).ToArray()) coolers.Value.Remove(key);
    }

    protected override void Build()
    {
        button = Object.GetAdd<Button>();
        button.Clicked += Click;
    }

    protected override void OnEnable() => Refresh();
    protected override void OnDestroy() => RemoveCooled();

    void Click()
    {
        onClick?.Invoke();
        if (coolerKey != "") StartCooling(coolerKey, coolTime);
        Refresh();
    }

    public void Refresh()
    {
        button.Interactable = !isCooling;
        if (isCooling && IsActive) StartRoutine(RefreshLater());
    }

    IEnumerator<Wait> RefreshLater()
    {
        yield return Wait.RealSeconds(remainedSec + 1);
        Refresh();
    }
}
