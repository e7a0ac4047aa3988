namespace LanternMarch.Services.Tests;

/// <summary>The game from its first scene, with all services around it, played by pressing what shows.</summary>
public abstract class StartTest : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    protected string PathOf(string file) => Path.Combine(folder.FullName, file);

    /// <summary>Starts the program once more on the same device.</summary>
    private protected Run Start(Trouble trouble = Trouble.None, SceneKind scene = SceneKind.Logo) => new(folder.FullName, trouble, scene);

    public void Dispose()
    {
        folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>One run of the program.</summary>
    private protected sealed class Run : TestWorld
    {
        readonly EmbeddedBackend backend;

        internal EmbeddedBackend Backend => backend;

        internal Run(string folder, Trouble trouble, SceneKind scene)
        {
            backend = EmbeddedBackend.Open(folder, seed: 1);
            Services = new(folder, trouble);
            GameStart.Run(folder, backend.Faces with { CheckDependencies = Services.CheckDependencies }, Services.Faces);
            SceneMan.In.ChangeScene(scene);
        }

        internal StandIns Services { get; }
        internal new World World => base.World;

        /// <summary>Frames pass faster here than the disk writes, so it gets its time.</summary>
        internal new void Play(double seconds = 0)
        {
            for (var left = Math.Max(1, seconds * 60); left > 0; left--)
            {
                base.Play();
                backend.Faces.Functions.Settle();
            }
        }

        internal new string Log => base.Log;
        internal new string[] TakeErrors() => base.TakeErrors();

        /// <summary>Until a text shows; then it can be pressed.</summary>
        internal void PlayUntil(string text) => PlayUntil(() => Shows(text), text);

        internal void PlayUntil(Func<bool> isDone, string what)
        {
            for (var frames = 0; !isDone(); frames++)
            {
                if (frames > 60 * 90) throw new TimeoutException($"'{what}' didn't come about. The game's log:\n{Log}");
                // On a busy machine other threads fall behind frames that cost nothing.
                if (frames > 100) Thread.Sleep(frames < 1000 ? 1 : 5);
                Play();
            }
        }

        internal bool Shows(string text) =>
            World.Scenes.Objects.Any(root => root.FindAllDown<Label>().Exists(label => label.IsActive && label.Text.Contains(text)));

        internal void Press(string text)
        {
            PlayUntil(text);
            // A scene that has just come still fades in.
            Play(0.5);
            World.Input.Click(text);
        }

        /// <summary>To the running march.</summary>
        internal void March()
        {
            Press("March");
            PlayUntil(() => World.Scenes.Find<Battle.StageMan>()?.isStageReady == true, "the march");
        }

        public override void Dispose()
        {
            base.Dispose();
            backend.Dispose();
        }
    }
}
