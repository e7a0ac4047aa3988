namespace LanternMarch.Engine;

/// <summary>A sound of the game. It may come in several takes, which play by turns, so that it never sounds quite the same twice.</summary>
public sealed record Clip(string Name, params Take[] Takes);

/// <param name="File">its name within the content folder "sound", without ending</param>
public readonly record struct Take(string File, float Seconds);
