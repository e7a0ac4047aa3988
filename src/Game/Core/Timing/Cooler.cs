namespace LanternMarch;

/// <summary>Lets an action through once, and then not again under its key until it has cooled down.</summary>
public sealed class Cooler : Component
{
    static readonly WorldLocal<Cooler?> instance = new();

    readonly HashSet<string> actions = [];

    public static Cooler? In => instance.Value.Alive() ? instance.Value : null;

    /// <summary>Runs the action now or, while its key cools, not at all.</summary>
    public static void TryAction(float delay, string key, Action? action)
    {
        if (In is not { } cooler || !cooler.actions.Add(key)) return;
        // Before the action, which may fail.
        cooler.StartRoutine(cooler.Cool(key, delay));
        action?.Invoke();
    }

    protected override void Awake() => instance.Value = this;

    IEnumerator<Wait> Cool(string key, float delay)
    {
        yield return Wait.Seconds(delay);
        actions.Remove(key);
    }
}
