namespace LanternMarch.Workshop;

/// <summary>The keys that are pressed in the window, as letters, for scripts that are controlled with them.</summary>
static class Keys
{
    static readonly WorldLocal<Action<char>?> pressed = new();

    internal static event Action<char> Pressed { add => pressed.Value += value; remove => pressed.Value -= value; }

    internal static void Press(char key) => pressed.Value?.Invoke(char.ToUpperInvariant(key));
}
