using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Presents those who are about to fight, on a dark stroke across the field. It closes by itself, and they begin.</summary>
public abstract class ReadyScreen : UIObject
{
    const float Seconds = 1.5f, Emblem = 116;

    /// <summary>How far above the middle the stroke lies: both sides stand below it already.</summary>
    const float Rise = 156;

    Opacity opacity;
    Rect left, right;

    protected Image imgLeft { get; private set; }
    protected Image imgRight { get; private set; }
    protected Label txtLeft { get; private set; }
    protected Label txtRight { get; private set; }

    /// <summary>The text below the crossed swords.</summary>
    protected Label txtMiddle { get; private set; }

    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        this.With(Area().Size(1280, 192).At(Align.Centre, 0, Rise).With(
            Ornament("toast_bar").Fill(),
            left = Side(out var leftImage, out var leftText).At(Align.Centre, -300, 10),
            right = Side(out var rightImage, out var rightText).At(Align.Centre, 300, 10),
            Icon("duel", 96).At(Align.Centre, 0, 16),
            txtMiddle = Label("", Theme.Heading.Inked()).At(Align.Centre, 0, -54)));
        (leftText.Colour, rightText.Colour) = (Theme.SideText(isOurs: true), Theme.SideText(isOurs: false));
        (imgLeft, txtLeft, imgRight, txtRight) = (leftImage, leftText, rightImage, rightText);
    }

    static Rect Side(out Image emblem, out Label name)
    {
        // Players write their names themselves: tags in them stay plain text.
        name = Label("", Theme.Name.Inked()).OneLine(smallest: 16);
        name.TakesTags = false;
        return Area().Size(400, 160).With(
            emblem = Picture(null, Emblem).At(Align.Centre, 0, 16),
            name.Dock(Align.Bottom, 32).Aligned(Align.Centre));
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        opacity.Value = 0;
        opacity.FadeTo(1, 0.2f);
        left.ShiftTo(default, 0.35f).From(new(-500, 0)).Ease(Ease.OutQuart);
        right.ShiftTo(default, 0.35f).From(new(500, 0)).Ease(Ease.OutQuart);
        StartRoutine(EndEvent());
    }

    IEnumerator<Wait> EndEvent()
    {
        yield return Wait.Seconds(Seconds);
        yield return opacity.FadeTo(0, 0.2f);
        Close();
    }
}
