namespace LanternMarch;

/// <summary>Covers everything for a moment. Changes of scene use <see cref="UI.Fader"/> instead.</summary>
public sealed class UIFader : UI.FadingOverlay<UIFader>;
