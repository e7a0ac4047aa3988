namespace LanternMarch.Workshop;

/// <summary>Keys that the window tells of, as the letters on them, for scripts that are worked that way.</summary>
static class Keys
{
    static readonly WorldLocal<Action<char>?> pressed = new();

    internal static event Action<char> Pressed { add => pressed.Value += value; remove => pressed.Value -= value; }

    internal static void Press(char key) => pressed.Value?.Invoke(char.ToUpperInvariant(key));
}
