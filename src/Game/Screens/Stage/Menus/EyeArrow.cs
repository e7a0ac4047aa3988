using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>What draws the eye to something new until it is told to stop.</summary>
public interface IDisplayable
{
    void Show();
    void Stop();
}

/// <summary>
/// Points for some seconds at what is new, and says what it is. In a closed menu it waits until that is opened, and has the arrow on the
/// menu's button say it meanwhile. Behind another screen it waits until that is gone, and for its turn while something else is told on the
/// field.
/// </summary>
public sealed class EyeArrow : Component, IDisplayable
{
    const float Distance = 12, Widest = 300;

    /// <summary>After so many seconds the arrow goes as soon as something else waits to be told.</summary>
    const float Reading = 5;

    bool isWanted;
    Turn turn;
    Routine? ending;
    Rect pointer;
    Row plate;
    Label words;

    /// <summary>For an arrow in a menu: the one on the button that opens it.</summary>
    internal EyeArrow? Before { get; set; }

    public Timeline animArrow { get; private set; }
    public string animName { get; set; } = "EyeArrow";
    public float notiTime { get; set; } = 10;

    protected override void Build()
    {
        Image arrow;
        this.Size(40, 40).With(
            pointer = Area().Size(40, 40).With(arrow = Icon("arrow", 40).Turned(-90)),
            plate = Row().Padding(12, 6, 12, 8).Also<Row, Image>(i => (i.Sprite, i.TakesTouches) = (Sprite("inner_panel"), false))
                .With(words = Label("", Theme.Text)));
        turn = Object.Add<Turn>(t => (t.IsAside, t.Enabled) = (true, false));
        animArrow = Object.Add<Timeline>();
        // The arrow fades in, moves towards its target, and fades out.
        animArrow.Add(animName, 0.9f, share =>
        {
            arrow.SetAlpha(Math.Min(1, 3 * MathF.Sin(share * MathF.PI)));
            arrow.Rect.Shift = new Vector2(Distance * Ease.OutQuad(share), 0);
        }, loops: true);
    }

    /// <summary>Sets the text, and the side of the target on which the arrow stands.</summary>
    public EyeArrow Telling(string what, Align side = Align.Left)
    {
        (words.Text, words.TakesTouches) = (what, false);
        words.Within(Widest);
        pointer.Turned(side switch { Align.Right => 180, Align.Bottom => 90, _ => 0 });
        plate = side switch
        {
            Align.Right => plate.At(Align.Left, 44),
            Align.Bottom => plate.At(Align.TopRight, 0, 44),
            _ => plate.At(Align.Right, 44),
        };
        return this;
    }

    /// <summary>Sets the text apart from the arrow, by so many pixels to the left and down, where it would cover a button.</summary>
    internal EyeArrow TextAt(float left, float down)
    {
        plate.At(Align.TopRight, left, down);
        return this;
    }

    protected override void OnEnable() => Freeze();

    protected override void Update()
    {
        if (!isWanted) return;
        if (UICanvas.main?.GetLastToStay() is { } top && !Object.IsUnder(top.Object)) Freeze();
        else if (ending == null && !IsBossHere)
        {
            turn.Enabled = true;
            if (turn.HasCome) PlayNoti(notiTime);
        }
    }

    /// <summary>The arrow waits while a boss is on the field: its text would cover him.</summary>
    static bool IsBossHere => Battle.StageMan.In.actors.Exists(static actor => actor.isBoss);

    public void Show()
    {
        isWanted = true;
        if (IsActive) Update();
        else Before?.Say(words.Text);
    }

    void Say(string what)
    {
        words.Text = what;
        words.Within(Widest);
        Show();
    }

    public void PlayNoti(float sec)
    {
        ending?.Stop();
        turn.Enabled = true;
        plate.Object.SetActive(words.Text != "");
        animArrow.Play(animName, 0, 1);
        ending = StartRoutine(StopIn(sec));
    }

    public void Stop() => StopAni();

    public void StopAni()
    {
        isWanted = false;
        if (IsActive) Freeze();
    }

    IEnumerator<Wait> StopIn(float seconds)
    {
        yield return Wait.Seconds(Reading);
        for (var left = seconds - Reading; left > 0 && !turn.IsAwaited; left -= Time.Delta) yield return Wait.NextFrame;
        StopAni();
    }

    void Freeze()
    {
        ending?.Stop();
        ending = null;
        turn.Enabled = false;
        plate.Object.SetActive(false);
        animArrow.Play(animName, 0, 0);
    }
}
