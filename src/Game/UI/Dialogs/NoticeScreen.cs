using System.Numerics;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>A short notice over the field, opened with its text. It keeps no touches from the field, and goes by itself.</summary>
public abstract class NoticeScreen : UIObject
{
    protected Component trfBody { get; private set; }
    protected Label txtContent { get; private set; }
    protected Opacity canvasGroup { get; private set; }

    Turn turn;

    protected virtual Importance Importance => Importance.News;

    protected override void Build()
    {
        Object.Add<CanvasGroup>(g => g.BlocksTouches = false);
        canvasGroup = Object.Add<Opacity>();
        turn = Object.Add<Turn>(t => t.Importance = Importance);
        txtContent = Label("", Theme.Button);
        this.With(trfBody = MakeBody());
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Show($"{param}");
        StartRoutine(Disappear());

        IEnumerator<Wait> Disappear()
        {
            if (!turn.HasCome) yield return Wait.For(turn.Await());
            if (turn.HasCome) yield return Leave();
            Close();
        }
    }

    /// <summary>Hiding it stopped the routine that would have closed it.</summary>
    public override void OnUnhide()
    {
        base.OnUnhide();
        Close();
    }

    public override void PlayOpenAni() => trfBody.SwingIn();

    protected virtual Component MakeBody() =>
        Row(gap: 12).Padding(28, 10, 28, 10).Also<Row, Image>(i => i.Sprite = Sprite("input_field")).At(Align.Top, 0, 112).With(txtContent);

    protected virtual void Show(string text) => txtContent.Text = text;

    /// <summary>The animation with which it disappears.</summary>
    protected virtual Tween Leave() => canvasGroup.FadeTo(0, 2).Ease(Ease.InCirc);
}

/// <summary>Comes from the left, stays a moment and leaves to the right.</summary>
public sealed class Pop_NoticeSlideBar : NoticeScreen
{
    protected override Component MakeBody() => Ornament("toast_bar").Size(760, 52).At(Align.Top, 0, 120).With(txtContent.At(Align.Centre, 0, 2));

    protected override Tween Leave() => Object.Sequence()
        .Append(trfBody.Object.Rect.ShiftTo(default, 1).From(new Vector2(-1400, 0)).Ease(Ease.OutQuart))
        .Interval(1.5f)
        .Append(trfBody.Object.Rect.ShiftTo(new Vector2(2000, 0), 1).Ease(Ease.InExpo))
        .Interval(0.5f);
}
