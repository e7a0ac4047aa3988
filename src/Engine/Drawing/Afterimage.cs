namespace LanternMarch.Engine;

/// <summary>
/// Keeps what lay below its object in the last picture, so that one scene can melt into the next. Whoever wants it seen shows the sprite
/// over the whole screen.
/// </summary>
public sealed class Afterimage : Component, IPaintScope
{
    /// <summary>Stands for the kept picture, which only whoever draws has.</summary>
    public static TexturePage Page { get; } = new(-2, "", (int)Canvas.ScreenSize.X, (int)Canvas.ScreenSize.Y);

    public static Sprite Sprite { get; } = new()
    {
        Name = "afterimage", Page = Page, Source = new(0, 0, Page.Width, Page.Height),
        Size = Canvas.ScreenSize, TrimSize = Canvas.ScreenSize, Pivot = Canvas.ScreenSize / 2,
    };

    /// <summary>To be kept before the next picture is drawn.</summary>
    internal bool IsWanted { get; set; }

    public void Keep() => IsWanted = true;

    public void Enter(Painter painter) => painter.RememberGround(this);
}
