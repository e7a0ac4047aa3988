using LanternMarch.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>The window in which a world runs: each of its frames is a picture.</summary>
sealed class WorldWindow : Game
{
    const float SecondsOfSleep = 10, SecondsToLeave = 5;

    /// <summary>Above the place that the window asks for, or below its upper edge: that depends on the desktop.</summary>
    const int TitleBar = 32;

    /// <summary>
    /// Seconds that a frame may last while several are played for each picture: otherwise one slow picture would make all frames after it
    /// long.
    /// </summary>
    const float LongestExtraFrame = 1 / 20f;

    readonly World world;
    readonly GraphicsDeviceManager graphics;
    readonly PlayerInput input;
    readonly FrameRate frameRate = new();
    Renderer? renderer;
    string? pictureFile;
    bool wasAway;
    DateTime lastFrame = DateTime.UtcNow;
    DateTime? leaveBy;
    double secondsAhead;

    public WorldWindow(World world)
    {
        this.world = world;
        // As large on every screen as 1280 x 720 on one of 1920 x 1080, and smaller where that doesn't fit.
        var (screen, free) = (GraphicsAdapter.DefaultAdapter.CurrentDisplayMode, Sdl.FreeScreen);
        var scale = Math.Max(1, Math.Min(screen.Width / 1920f, screen.Height / 1080f));
        scale = Math.Min(scale, Math.Min(free.Width / 1280f, (free.Height - 2 * TitleBar) / 720f));
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = (int)(1280 * scale),
            PreferredBackBufferHeight = (int)(720 * scale),
            PreferredDepthStencilFormat = DepthFormat.None,
            GraphicsProfile = GraphicsProfile.HiDef,
            // Full screen keeps the desktop's own mode.
            HardwareModeSwitch = false,
        };
        Window.Title = AppSettings.In.appTitle;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        // An idle game goes on while other windows are in front.
        InactiveSleepTime = TimeSpan.Zero;
        input = new PlayerInput(world);
        input.OtherKey += key => { if (key == Key.F11) ToggleFullScreen(); };
    }

    public PlayerInput Input => input;

    /// <summary>The window stands, and the first frame is next.</summary>
    public event Action? Opened;

    /// <summary>
    /// Called when the player closes the window: the game then ends itself, and gets a few seconds of frames for that. Null: the window
    /// closes at once.
    /// </summary>
    public Action? Closing { get; set; }

    /// <summary>More than one for developers, who see hours pass in minutes.</summary>
    public int FramesPerPicture { get; set; } = 1;

    public long TextureMemory => renderer?.Pages.Size ?? 0;

    /// <summary>Writes the next picture to a file.</summary>
    public void SavePicture(string path) => pictureFile = path;

    /// <summary>Keeps the window's size in mind, so that it has that again after full screen.</summary>
    void ToggleFullScreen()
    {
        var size = Window.ClientBounds.Size;
        if (!graphics.IsFullScreen) (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (size.X, size.Y);
        graphics.ToggleFullScreen();
    }

    protected override void LoadContent()
    {
        // The framework counts the task bar's place as free.
        var (free, size) = (Sdl.FreeScreen, Window.ClientBounds);
        Window.Position = new(free.X + (free.Width - size.Width) / 2, free.Y + (free.Height - size.Height) / 2);
        renderer = new Renderer(GraphicsDevice);
        Speakers.Connect(world);
        Opened?.Invoke();
        if (world.Content.Sprites.Find("title/icon") is { } icon) Task.Run(() => ShowIcon(icon));
    }

    /// <summary>Otherwise the window would show the framework's icon.</summary>
    void ShowIcon(Sprite icon)
    {
        var pixels = PageFile.ReadPixels(icon.Page);
        world.Post(() => Sdl.SetIcon(Window.Handle, pixels, icon.Page.Width, icon.Source));
    }

    protected override void Draw(GameTime time)
    {
        var seconds = frameRate.NextFrame();
        if (world.QuitRequested || leaveBy < DateTime.UtcNow) Exit();
        input.Tell();
        if (IsAway() && leaveBy == null) return;

        var picture = GraphicsDevice.PresentationParameters;
        Machine.Tell(world, new(picture.BackBufferWidth, picture.BackBufferHeight), seconds, secondsAhead);
        if (wasAway && !input.IsHidden) TellBackground(isAway: false);
        world.Step(seconds);
        for (var more = FramesPerPicture - 1; more > 0; more--)
        {
            var step = Math.Min(seconds, LongestExtraFrame);
            world.Step(step);
            secondsAhead += step;
        }
        renderer!.Draw();
        if (Interlocked.Exchange(ref pictureFile, null) is { } path) WritePicture(path, picture);
    }

    /// <summary>
    /// Minimised windows play no frames, and neither does a machine that sleeps. The world hears of either with its clock still at the last
    /// frame, and is called back once that is right again.
    /// </summary>
    bool IsAway()
    {
        var now = DateTime.UtcNow;
        var hasSlept = (now - lastFrame).TotalSeconds > SecondsOfSleep;
        lastFrame = now;
        if (!wasAway && (input.IsHidden || hasSlept)) TellBackground(isAway: true);
        return input.IsHidden;
    }

    void TellBackground(bool isAway)
    {
        world.TellBackground(wasAway = isAway);
        Speakers.Pause(isAway);
    }

    /// <summary>A disk without room for it is no reason to end the game.</summary>
    void WritePicture(string path, PresentationParameters picture)
    {
        var (width, height) = (picture.BackBufferWidth, picture.BackBufferHeight);
        var pixels = new Color[width * height];
        GraphicsDevice.GetBackBufferData(pixels);
        using var texture = new Texture2D(GraphicsDevice, width, height);
        texture.SetData(pixels);
        try
        {
            using var file = File.Create(path);
            texture.SaveAsPng(file, width, height);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The picture can't be written: {e.Message}");
        }
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        // Whoever closes the window a second time doesn't want to wait.
        if (Closing != null && leaveBy == null && !world.QuitRequested)
        {
            (args.Cancel, leaveBy) = (true, DateTime.UtcNow.AddSeconds(SecondsToLeave));
            Closing();
        }
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            input.Dispose();
            renderer?.Dispose();
            // The sound card is closed with the window, and the world, which ends later, must not use it any more.
            world.Do(() => Sounds.Current.Device = null);
        }
        base.Dispose(disposing);
    }
}
