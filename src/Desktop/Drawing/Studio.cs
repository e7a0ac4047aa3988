using System.Numerics;
using LanternMarch.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>Takes pictures of worlds without showing them. It needs a display all the same: that is where the graphics card is.</summary>
sealed class Studio : Game
{
    public Studio()
    {
        _ = new GraphicsDeviceManager(this) { GraphicsProfile = GraphicsProfile.HiDef, PreferredBackBufferWidth = 64, PreferredBackBufferHeight = 64 };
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
}
