namespace LanternMarch.Engine;

/// <summary>
/// Keeps what the last picture showed behind its object, so that one scene can fade into the next. To make that visible, show
/// <see cref="Sprite"/> over the whole screen.
/// </summary>
public sealed class Afterimage : Component, IPaintScope
{
    /// <summary>Stands for the kept picture: the renderer, which alone has it, draws it wherever this page is used.</summary>
    public static TexturePage Page { get; } = new(-2, "", (int)Canvas.ScreenSize.X, (int)Canvas.ScreenSize.Y);

    public static Sprite Sprite { get; } = new()
    {
        Name = "afterimage", Page = Page, Source = new(0, 0, Page.Width, Page.Height),
        Size = Canvas.ScreenSize, TrimSize = Canvas.ScreenSize, Pivot = Canvas.ScreenSize / 2,
    };

    /// <summary>Whether the last picture shall be kept. The renderer does so before it draws the next one.</summary>
    internal bool IsWanted { get; set; }

    public void Keep() => IsWanted = true;

    public void Enter(Painter painter) => painter.RememberGround(this);
}
