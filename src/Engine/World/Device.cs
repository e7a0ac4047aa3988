namespace LanternMarch.Engine;

/// <summary>What the host tells of the machine on which the game runs.</summary>
public static class Device
{
    static readonly WorldLocal<string> language = new(() => "en");

    /// <summary>The user's language by its two letters, such as "ko".</summary>
    public static string Language { get => language.Value; set => language.Value = value; }
}
