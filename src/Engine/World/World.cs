namespace LanternMarch.Engine;

/// <summary>
/// One running game: its objects, clocks, chance and log. Everything that changes while a game runs hangs on its
/// world, so several games live side by side in one process. A world belongs to one thread.
/// </summary>
public sealed class World : IDisposable
{
    [ThreadStatic] static World? current;

    readonly List<Action>[] steps = new List<Action>[(int)Phase.Count];
    internal object?[] Locals = new object?[64];

    /// <summary>The new world takes over its thread, as <see cref="Use"/> does.</summary>
    public World(int seed = 0, ContentFolder? content = null)
    {
        Use();
        for (var i = 0; i < steps.Length; i++) steps[i] = [];
        Content = content ?? ContentFolder.Nearest;
        Chance.Seed(seed);
        Scenes = new Scenes(this);
        Callbacks = new Callbacks(this);
        Routines = new RoutineRunner(this);
        Layout = new LayoutRunner(this);
        Input = new Input(this);
    }

    /// <summary>The world whose game runs on this thread.</summary>
    public static World Current => current ?? throw new InvalidOperationException(
        "No world runs on this thread. Game code belongs on its world's own thread: hand results over with World.Post.");

    public static bool IsRunning => current != null;

    public Journal Journal { get; } = new();
    public Clock Clock { get; } = new();
    public Chance Chance { get; } = new();
    public ContentFolder Content { get; }

    /// <summary>The language that the device is set to.</summary>
    public SystemLanguage Language { get; init; } = SystemLanguage.English;

    public Scenes Scenes { get; }
    public Input Input { get; }
    public bool QuitRequested { get; private set; }

    /// <summary>The player goes on in a new game.</summary>
    public bool RestartRequested { get; private set; }

    internal Callbacks Callbacks { get; }
    internal RoutineRunner Routines { get; }
    internal LayoutRunner Layout { get; }
    readonly Mailbox mailbox = new();

    /// <summary>Makes this the thread's current world, for hosts and tests that hold more than one.</summary>
    public void Use()
    {
        current = this;
        Journal.Adopt();
    }

    /// <summary>Steps into this world for one call: what that draws, logs and makes belongs here, and then the world before goes on.</summary>
    public T Do<T>(Func<T> call)
    {
        var before = current;
        Use();
        try { return call(); }
        finally { GoBack(before); }
    }

    /// <inheritdoc cref="Do{T}"/>
    public void Do(Action call) => Do(() =>
    {
        call();
        return true;
    });

    static void GoBack(World? before)
    {
        current = before;
        before?.Journal.Adopt();
    }

    /// <summary>Adds a system's work to every coming frame.</summary>
    public void Each(Phase phase, Action step) => steps[(int)phase].Add(step);

    /// <summary>Runs an action on this world's thread at the start of its next frame. May be called from any thread.</summary>
    public void Post(Action action) => mailbox.Post(action);

    /// <summary>Plays one frame. The picture is drawn from what stands afterwards.</summary>
    public void Step(float seconds)
    {
        var before = current;
        Use();
        Clock.Advance(seconds);
        mailbox.Deliver();
        foreach (var phase in steps)
            for (var i = 0; i < phase.Count; i++)
                Guard.Run(phase[i]);
        Scenes.EndFrame();
        GoBack(before);
    }

    /// <summary>Tells the game that its window went out of sight or came back; in between, the host plays no frames.</summary>
    public void TellBackground(bool isHidden)
    {
        Use();
        // While the window is out of sight, nobody reports where a touch ends.
        if (isHidden) Input.Cancel();
        Callbacks.TellAll(isHidden ? static c => c.OnBackground(true) : static c => c.OnBackground(false));
    }

    /// <summary>Asks the host to end the game after this frame.</summary>
    public void Quit() => QuitRequested = true;

    /// <summary>Asks the host to end the game after this frame, and then to begin a new one.</summary>
    public void Restart() => QuitRequested = RestartRequested = true;

    /// <summary>Ends the game: every component hears of it first, then all objects go.</summary>
    public void Dispose()
    {
        var before = current == this ? null : current;
        Use();
        Callbacks.TellAll(static c => c.OnQuit());
        Scenes.Clear();
        Settings.Current.Flush();
        GoBack(before);
    }
}
