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
    RenderTarget2D? figures, kept;

    // Those of the last picture, with which Keep draws it once more.
    View view;
    Color background;

    public Renderer(GraphicsDevice device)
    {
        PictureMemory.Keep();
        this.device = device;
        // Otherwise the framework clears the whole window whenever we come back to it.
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
        if (painter.TakeKept(out var ground)) Keep(ground);
        painter.Collect();
        (view, background) = (View.Of(camera), new(camera.Background.R, camera.Background.G, camera.Background.B));
        Pages.Load(painter.Figures.Stretches);
        Pages.Load(painter.Stretches);
        if (painter.Figures.Height > 0) DrawFigures();
        device.Clear(background);
        device.Viewport = new Viewport(view.Frame);
        Draw(painter.Vertices, painter.Stretches, view);
        Pages.EndPicture(painter.Expected);
    }

    /// <summary>Keeps for an afterimage what lay behind it in the last picture: draws that once more, before its quads are gone.</summary>
    void Keep(ReadOnlySpan<Stretch> ground)
    {
        var frame = new Rectangle(0, 0, view.Frame.Width, view.Frame.Height);
        var shown = TurnTo(ref kept, frame.Width, frame.Height);
        device.Clear(background);
        Draw(painter.Vertices, ground, view with { Frame = frame });
        device.SetRenderTarget(shown);
    }

    void DrawFigures()
    {
        var (page, height) = (painter.Figures.Page, painter.Figures.Height);
        var shown = TurnTo(ref figures, page.Width, page.Height);
        // Clearing what isn't in use would take longer than most figures.
        device.Viewport = new Viewport(0, 0, page.Width, height);
        device.Clear(Color.Transparent);
        Draw(painter.Figures.Vertices, painter.Figures.Stretches, new View(new Box(new(0, height), new(page.Width, 0)), device.Viewport.Bounds));
        device.SetRenderTarget(shown);
    }

    /// <summary>Draws into a texture of this size from here on. Returns what it drew into before.</summary>
    RenderTarget2D? TurnTo(ref RenderTarget2D? sheet, int width, int height)
    {
        var before = device.RenderTargetCount == 0 ? null : (RenderTarget2D)device.GetRenderTargets()[0].RenderTarget;
        if (sheet?.Width != width || sheet.Height != height)
        {
            sheet?.Dispose();
            sheet = new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
        }
        device.SetRenderTarget(sheet);
        return before;
    }

    void Draw(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<Stretch> parts, in View view)
    {
        Begin(view.World);
        var stretches = order.Arrange(vertices, parts);
        quads.Fill(vertices, stretches);
        var first = 0;
        for (var i = 0; i < stretches.Length;)
        {
            var (page, clip, count) = (stretches[i].Page, stretches[i].Clip, 0);
            for (; i < stretches.Length && stretches[i].Page == page && stretches[i].Clip == clip; i++) count += stretches[i].Count;
            device.Textures[0] = page == painter.Figures.Page ? figures : page == Afterimage.Page ? kept : Pages.Get(page);
            device.ScissorRectangle = clip == Box.Everything ? device.Viewport.Bounds : view.ToPixels(clip);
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

    public void Dispose()
    {
        Pages.Dispose();
        quads.Dispose();
        figures?.Dispose();
        kept?.Dispose();
        effect.Dispose();
    }
}
