using LanternMarch.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>
/// Draws worlds into textures, to save or check them. It needs a display, though nothing appears there: without one the graphics card can't
/// be reached.
/// </summary>
sealed class Studio : Game
{
    public Studio()
    {
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
            PreferredDepthStencilFormat = DepthFormat.None,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
        RunOneFrame();
        Renderer = new Renderer(GraphicsDevice);
    }

    public Renderer Renderer { get; }

    /// <summary>The running world as a window of this size would show it.</summary>
    public Texture2D Take(int width = 1280, int height = 720)
    {
        var picture = new RenderTarget2D(GraphicsDevice, width, height);
        GraphicsDevice.SetRenderTarget(picture);
        Engine.Screen.Size = new(width, height);
        Renderer.Draw();
        GraphicsDevice.SetRenderTarget(null);
        return picture;
    }

    /// <summary>Draws the running world into the window, and waits until it shows.</summary>
    public void Show()
    {
        Renderer.Draw();
        GraphicsDevice.Present();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) Renderer.Dispose();
        base.Dispose(disposing);
    }
}
