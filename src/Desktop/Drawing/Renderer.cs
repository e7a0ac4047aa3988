using System.Numerics;
using LanternMarch.Engine;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Matrix = Microsoft.Xna.Framework.Matrix;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace LanternMarch.Desktop;

/// <summary>Draws the running world's picture, in as few calls as its pages and clips allow.</summary>
sealed class Renderer : IDisposable
{
    static readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    readonly GraphicsDevice device;
    readonly Effect effect;
    readonly QuadBuffer quads;
    readonly Painter painter = new();
    readonly BatchOrder order = new();
    RenderTarget2D? figures;

    public Renderer(GraphicsDevice device)
    {
        this.device = device;
        // Or the framework clears the whole window whenever we come back to it.
        device.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        effect = SpriteShader.Make(device);
        quads = new QuadBuffer(device);
        Pages = new PageTextures(device);
    }

    public PageTextures Pages { get; }

    /// <summary>Fills the camera's frame; what lies around it takes the background's colour.</summary>
    public void Draw()
    {
        if (Camera.Main is not { } camera) return;
        painter.Collect();
        if (painter.Figures.Height > 0) DrawFigures(camera);
        device.Clear(new Color(camera.Background.R, camera.Background.G, camera.Background.B));
        var frame = ToPixels(camera.Frame);
        device.Viewport = new Viewport(frame);
        // The frame may end within a pixel, the viewport can't.
        Begin(new Box(camera.ToWorld(new(frame.Left, frame.Bottom)), camera.ToWorld(new(frame.Right, frame.Top))));
        Draw(painter.Vertices, painter.Stretches, camera);
        Pages.EndPicture(painter.Expected);
    }

    void DrawFigures(Camera camera)
    {
        var page = painter.Figures.Page;
        var shown = device.RenderTargetCount == 0 ? null : (RenderTarget2D)device.GetRenderTargets()[0].RenderTarget;
        if (figures?.Width != page.Width || figures.Height != page.Height)
        {
            figures?.Dispose();
            figures = new RenderTarget2D(device, page.Width, page.Height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
        }
        device.SetRenderTarget(figures);
        // Clearing what isn't in use would take longer than most figures.
        device.Viewport = new Viewport(0, 0, page.Width, painter.Figures.Height);
        device.Clear(Color.Transparent);
        Begin(new Box(new(0, painter.Figures.Height), new(page.Width, 0)));
        Draw(painter.Figures.Vertices, painter.Figures.Stretches, camera);
        device.SetRenderTarget(shown);
    }

    void Draw(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<Stretch> parts, Camera camera)
    {
        var stretches = order.Arrange(vertices, parts);
        quads.Fill(vertices, stretches);
        var first = 0;
        for (var i = 0; i < stretches.Length;)
        {
            var (page, clip, count) = (stretches[i].Page, stretches[i].Clip, 0);
            for (; i < stretches.Length && stretches[i].Page == page && stretches[i].Clip == clip; i++) count += stretches[i].Count;
            device.Textures[0] = page == painter.Figures.Page ? figures : Pages.Get(page);
            device.ScissorRectangle = clip == Box.Everything ? device.Viewport.Bounds : ToPixels(camera, clip.And(camera.View));
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, first * 6, count * 2);
            first += count;
        }
    }

    void Begin(in Box view)
    {
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = clipped;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        effect.Parameters["MatrixTransform"].SetValue(Matrix.CreateOrthographicOffCenter(view.Min.X, view.Max.X, view.Min.Y, view.Max.Y, 0, 1));
        effect.CurrentTechnique.Passes[0].Apply();
    }

    static Rectangle ToPixels(Camera camera, in Box world) => ToPixels(new Box(
        camera.ToWindow(new Vector2(world.Min.X, world.Max.Y)), camera.ToWindow(new Vector2(world.Max.X, world.Min.Y))));

    static Rectangle ToPixels(in Box box)
    {
        var (left, top) = ((int)MathF.Round(box.Min.X), (int)MathF.Round(box.Min.Y));
        return new Rectangle(left, top, (int)MathF.Round(box.Max.X) - left, (int)MathF.Round(box.Max.Y) - top);
    }

    public void Dispose()
    {
        Pages.Dispose();
        quads.Dispose();
        figures?.Dispose();
        effect.Dispose();
    }
}
