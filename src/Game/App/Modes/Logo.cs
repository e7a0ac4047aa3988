using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.GM;

/// <summary>Shows the logo. Touching the right parts of the screen meanwhile switches the developer mode on.</summary>
public sealed class Logo : GameMode
{
    const float SecondsToTouch = 2;

    /// <summary>The nine parts of the screen, by left, right, top, bottom and centre.</summary>
    [Flags]
    public enum DevMode
    {
        None = 0, LT = 1, RT = 2, LB = 4, RB = 8, C = 16, T = 32, B = 64, L = 128, R = 256,

        /// <summary>The parts to touch, and no other.</summary>
        DevMode1 = B | R | T,
    }

    static readonly ImmutableArray<(DevMode, Align)> regions =
    [
        (DevMode.LT, Align.TopLeft), (DevMode.T, Align.Top), (DevMode.RT, Align.TopRight),
        (DevMode.L, Align.Left), (DevMode.C, Align.Centre), (DevMode.R, Align.Right),
        (DevMode.LB, Align.BottomLeft), (DevMode.B, Align.Bottom), (DevMode.RB, Align.BottomRight),
    ];

    SceneObject logo = null!;
    DevMode modeFlag;

    public bool isShown => logo.LocalScale.X > 0;

    public void OnLogoTouch(DevMode bit) => modeFlag |= bit;

    protected override void Build()
    {
        var picture = Picture(World.Current.Content.Sprites.Find("title/icon"));
        Object.Add<Canvas>().With(picture);
        foreach (var (region, place) in regions)
            this.With(Part<Button>(b => b.Clicked += () => OnLogoTouch(region)).Also<Button, Image>(i => i.Colour = Colour.Clear)
                .Size(Canvas.ScreenSize.X / 3, Canvas.ScreenSize.Y / 3).At(place));
        logo = picture.Object;
        logo.LocalScale = Vector3.Zero;
    }

    protected override void Start()
    {
        StartRoutine(WatchTouches());
        StartRoutine(Show());
    }

    IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(0.2f);
        yield return logo.ScaleTo(1, 0.35f).Ease(Ease.OutBounce);
        // Loads the title's pictures now: nothing moves from here on, so nobody sees the frame take longer.
        Object.Add<ExpectedPictures>().Sprites = [Kit.Sprite("halo"), .. Kit.TitleSprites];
        yield return Wait.Seconds(1);
        SceneMan.In.ChangeSceneAsync(SceneKind.Intro);
    }

    IEnumerator<Wait> WatchTouches()
    {
        for (var left = SecondsToTouch; left > 0 && modeFlag != DevMode.DevMode1; left -= Time.Delta) yield return Wait.NextFrame;
        if (modeFlag == DevMode.DevMode1) AppMan.In.SetDevMode(true);
    }
}
