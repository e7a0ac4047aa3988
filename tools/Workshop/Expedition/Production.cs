/*
 * Plays a short scene of about three seconds: two bands open, the title crosses the screen and the
 * team drifts to the left. OnOpen places everything at its start and begins the animations side by
 * side; the end of the title's sequence closes the screen. Their common id, this, lets OnClose
 * stop them together.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpeditionProduction;

namespace LanternMarch.UIExpedition;

/// <summary>A team sets out: its hell's name passes by, and so does the team. Then it closes by itself.</summary>
public sealed class Production : UIObject
{
    const float Beside = 1000;

    Image titleBox, groundBox;
    Label title;
    Row root;

    protected override void Build() => this.With(Veil(),
        titleBox = Plain(Theme.Ink).Size(0, 0).At(Align.Centre, 0, 120),
        title = Label("", Theme.Moment).At(Align.Centre, 0, 120),
        groundBox = Plain(Theme.Night).Size(0, 0).At(Align.Centre, 0, -160),
        root = Row(gap: 20).At(Align.Centre, 0, -60),
        CloseButton(Close).At(Align.TopRight, 20, 12));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var data = new Data { hellName = "무슨지옥", skels = [.. new SkeletonData?[4]] };
        title.Text = data.hellName;
        root.Show(data.skels, static (ProductionElement hunter, SkeletonData? skel) => hunter.SetData(skel));
        (title.Rect.Shift, root.Object.Rect.Shift) = (new Vector2(-Beside, 0), Vector2.Zero);
        // In from the left for 1.5 seconds, out to the right for 1.5, then Close.
        this.Sequence()
            .Append(title.Rect.ShiftTo(Vector2.Zero, 1.5f).Ease(Ease.OutQuint))
            .Append(title.Rect.ShiftTo(new Vector2(Beside, 0), 1.5f).Ease(Ease.InQuint))
            .OnDone(Close).Id(this);
        // The band's own times add up to the same length: 0.5 to open, 2 to wait and 0.5 to shrink
        // make 3 seconds.
        Grow(titleBox, 150).Append(titleBox.Rect.SizeTo(Vector2.Zero, 0.5f).Delay(2));
        Grow(groundBox, 100);
        root.Object.Rect.ShiftTo(new Vector2(-227, 0), 2).Ease(Ease.Linear).Id(this);
    }

    public override void OnClose()
    {
        // When the player closes the screen early, the title's sequence must not go on and call
        // Close again.
        Tweens.Kill(this);
        base.OnClose();
    }

    /// <summary>Opens a band in height only: it is as wide as the screen from the start.</summary>
    Sequence Grow(Image band, float height)
    {
        var growing = this.Sequence();
        growing.Append(band.Rect.SizeTo(new Vector2(1280, height), 0.5f).From(new Vector2(1280, 0))).Id(this);
        return growing;
    }
}

/// <summary>A member of the team, who is setting out.</summary>
public sealed class ProductionElement : Component
{
    Figure figure;

    protected override void Build() => this.Size(110, 150).With(figure = Part<Figure>().Fill());

    public void SetData(SkeletonData? skel)
    {
        // An empty place in the team shows no figure. The lines below rely on this return, as they
        // read skel without a check.
        if (!figure.Appear(skel != null)) return;
        figure.Show(skel!.Name);
        figure.Render.PlayAnimation("run_01", isLoop: true);
    }
}
