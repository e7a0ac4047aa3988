using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Shows the part of the world around its object. The picture keeps its shape in a window of any size: bars fill the rest.
/// </summary>
public sealed class Camera : Component
{
    static readonly WorldLocal<List<Camera>> inUse = new(() => []);

    /// <summary>The one that draws: the newest in use.</summary>
    public static Camera? Main => inUse.Value is [.., var newest] ? newest : null;

    /// <summary>Half the height of what it shows, in units.</summary>
    public float HalfHeight { get; set; } = 4.5f;
    public float Aspect { get; set; } = 16 / 9f;
    public Colour Background { get; set; } = Colour.Hex("#14121B");

    /// <summary>How large a reference pixel of the interface is in the world.</summary>
    public float PixelSize => 2 * HalfHeight / Canvas.ScreenSize.Y;

    public Box View => Box.Around(Centre, new Vector2(Aspect, 1) * (2 * HalfHeight));

    /// <summary>The part of the window that the picture fills, in pixels from the upper left corner.</summary>
    public Box Frame
    {
        get
        {
            var window = Screen.Size;
            var size = window.X > window.Y * Aspect ? new Vector2(window.Y * Aspect, window.Y) : new Vector2(window.X, window.X / Aspect);
            return Box.Around(window / 2, size);
        }
    }

    internal static Box MainView => Main?.View ?? Box.Around(Vector2.Zero, new Vector2(16, 9));

    Vector2 Centre => Object.WorldMatrix.Translation;

    internal PixelGrid Grid
    {
        get
        {
            var frame = Frame;
            return new(Centre, frame.Centre, frame.Size.Y / (2 * HalfHeight), frame.Size.Y / Canvas.ScreenSize.Y);
        }
    }

    public Vector2 ToWorld(Vector2 windowPoint) => Grid.ToWorld(windowPoint);
    public Vector2 ToWindow(Vector2 worldPoint) => Grid.FromWorld(worldPoint);

    protected internal override void OnEnable() => inUse.Value.Add(this);
    protected internal override void OnDisable() => inUse.Value.Remove(this);
}
