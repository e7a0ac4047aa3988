using LanternMarch.Services;
using LanternMarch.UI;

namespace LanternMarch.Workshop;

/// <summary>Runs the workshop without a window, for tests and pictures, and collects what is logged.</summary>
sealed class Visit : IDisposable
{
    const int MostFrames = 600;

    readonly EmbeddedBackend backend = EmbeddedBackend.Open(folder: null, seed: 1);
    readonly World world;

    internal Visit(SystemLanguage language = SystemLanguage.English)
    {
        world = new World(seed: 1) { Language = language };
        world.Clock.UtcNow = new DateTime(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);
        world.Journal.WrittenAnywhere += record =>
        {
            Written.Add(record.Text);
            if (record.Kind is RecordKind.Error or RecordKind.Exception) Errors.Add(record.Text);
        };
        Program.Begin(folder: null, backend.Faces);
        PlayUntil(static () => Client.AllReady);
    }

    internal List<string> Written { get; } = [];
    internal List<string> Errors { get; } = [];

    internal void Enter(string room)
    {
        Room.Open(room);
        Play(0.2f);
        PlayUntil(static () => GameLoading.In == null);
    }

    internal bool IsIn(string room) => world.Scenes.Active == room;

    internal void Play(float seconds)
    {
        for (var frames = (int)(seconds * 60); frames >= 0; frames--)
        {
            backend.Faces.Functions.Settle();
            world.Step(1 / 60f);
        }
    }

    internal void PlayUntil(Func<bool> isDone)
    {
        for (var frames = 0; !isDone(); frames++)
            if (frames == MostFrames) throw new TimeoutException($"What was awaited didn't happen within {MostFrames} frames.");
            else Play(0);
    }

    /// <summary>The buttons that can be pressed on the newest screen; without a screen, those of the room.</summary>
    internal List<Button> Buttons()
    {
        var things = UICanvas.main?.GetLastOpened() is { } screen ? [screen.Object] : world.Scenes.Objects;
        return [.. things.SelectMany(static thing => thing.FindAllDown<Button>()).Where(static button => button.CanUse)];
    }

    /// <summary>The texts of all labels.</summary>
    internal IEnumerable<string> Shown() =>
        world.Scenes.Objects.SelectMany(static thing => thing.FindAllDown<Label>()).Select(static label => label.Text);

    /// <summary>A press also works on what lies beyond a list's edge.</summary>
    internal void Press(Button button)
    {
        try { button.Click(); }
        catch (Exception e) { Journal.Failed(e); }
        Play(0.5f);
    }

    public void Dispose()
    {
        world.Dispose();
        backend.Dispose();
    }
}
