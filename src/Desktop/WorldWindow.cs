using LanternMarch.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>The window in which a world runs: each of its frames is a picture.</summary>
sealed class WorldWindow : Game
{
    readonly World world;
    readonly GraphicsDeviceManager graphics;
    readonly PlayerInput input;
    readonly Pace pace = new();
    Renderer? renderer;
    bool wasHidden;

    public WorldWindow(World world)
    {
        this.world = world;
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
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
        input.OtherKey += key => { if (key == Key.F11) graphics.ToggleFullScreen(); };
    }

    public PlayerInput Input => input;

    /// <summary>The window stands, and the first frame is next.</summary>
    public event Action? Opened;

    protected override void LoadContent()
    {
        renderer = new Renderer(GraphicsDevice);
        Speakers.Connect(world);
        Opened?.Invoke();
    }

    protected override void Draw(GameTime time)
    {
        var seconds = pace.NextFrame();
        input.Tell();
        if (wasHidden != input.IsHidden) world.TellBackground(wasHidden = input.IsHidden);
        if (wasHidden) return;

        var picture = GraphicsDevice.PresentationParameters;
        Machine.Tell(world, new(picture.BackBufferWidth, picture.BackBufferHeight), seconds);
        world.Step(seconds);
        renderer!.Draw();
        if (world.QuitRequested) Exit();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            input.Dispose();
            renderer?.Dispose();
        }
        base.Dispose(disposing);
    }
}
