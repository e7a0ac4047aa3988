using LanternMarch.Services;

namespace LanternMarch.Desktop;

/// <summary>What the game is started with. Players need none of it.</summary>
sealed record Options
{
    internal static string Help => $"""
        Use: [--dev] [--scene NAME] [--folder PATH] [--trouble NAME,NAME] [--frames COUNT]
          --dev      play as a developer: no exception ends the game
          --scene    begin elsewhere: Intro leaves out the logo, LocalPlay the account as well
          --folder   where the saved game lies
          --trouble  what shall go wrong: {string.Join(' ', Enum.GetNames<Trouble>().Skip(1))}
          --frames   how many to play for each one drawn: hours pass in minutes
        """;

    public bool IsDev { get; init; }
    public SceneKind Scene { get; init; } = SceneKind.Logo;
    public string Folder { get; init; } = Machine.Folder;
    public Trouble Trouble { get; init; }
    public int FramesPerPicture { get; init; } = 1;

    /// <summary>Null for words that it doesn't know.</summary>
    internal static Options? Read(string[] words) => words switch
    {
        [] => new(),
        ["--dev", .. var rest] => Read(rest) is { } more ? more with { IsDev = true } : null,
        // The other scenes need what those before them have prepared.
        ["--scene", var name, .. var rest] when Enum.TryParse(name, out SceneKind scene)
            && scene is SceneKind.Logo or SceneKind.Intro or SceneKind.LocalPlay =>
            Read(rest) is { } more ? more with { Scene = scene } : null,
        ["--folder", var path, .. var rest] => Read(rest) is { } more ? more with { Folder = path } : null,
        ["--trouble", var names, .. var rest] when Enum.TryParse<Trouble>(names, out var trouble) =>
            Read(rest) is { } more ? more with { Trouble = trouble } : null,
        ["--frames", var count, .. var rest] when int.TryParse(count, out var frames) && frames > 0 =>
            Read(rest) is { } more ? more with { FramesPerPicture = frames } : null,
        _ => null,
    };
}
