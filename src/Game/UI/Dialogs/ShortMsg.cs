/*
 * Shows one message at a time on a single overlay that lets touches through. Show and ShowHard run
 * the same chain: stop the old animation, switch the object on, set the texts, then start a
 * sequence that ends in Close. The sequence carries this object as its id, by which StopAni finds
 * it.
 */
using System.Numerics;
using LanternMarch.Tables;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>A short message that comes and goes by itself, with a second line if it needs one. The next one takes its place.</summary>
public sealed class ShortMsg : Overlay<ShortMsg>
{
    Label textTitle, textSubtitle;
    Opacity cg;
    Component tm;
    float duration;

    public static ShortMsg Show(string title, string? subtitle = null) =>
        In.StopAni().Open().Set(title, subtitle, duration: 1, showOnBottom: false).PlayAni();

    /// <summary>Tells what unlocks a feature that is still locked.</summary>
    public static void ShowLocked(Unlock.UnlockID id)
    {
        var condition = Unlock.GetConditionStr(id).Trim();
        Show(Say(Unlock.Get($"{id}")!.nameLangID), Say($"{condition} opens it.", $"{condition}부터 열려요."));
    }

    /// <summary>Without animation, for a game that is about to end.</summary>
    public static ShortMsg ShowHard(string title, string? subtitle = null, float duration = 1) =>
        In.StopAni().Open().Set(title, subtitle, duration, showOnBottom: false).NoAni();

    protected override void Build()
    {
        Object.Add<CanvasGroup>(g => g.BlocksTouches = false);
        cg = Object.Add<Opacity>();
        this.With(tm = NoticePlate(
            textTitle = Label("", Theme.Number),
            textSubtitle = Label("", Theme.Text.In(Theme.Lantern)).OneLine(smallest: 14).Width(NoticeWords)));
    }

    /// <summary>
    /// Goes before PlayAni or NoAni, which read the duration stored here.
    /// </summary>
    public ShortMsg Set(string title, string? subtitle, float duration, bool showOnBottom)
    {
        (textTitle.Text, textSubtitle.Text, this.duration) = (title, subtitle ?? "", duration);
        textTitle.Within(NoticeWords);
        // Without a second line its label is switched off, so it takes no room on the plate.
        textSubtitle.Object.SetActive(textSubtitle.Text != "");
        return this;
    }

    public ShortMsg Open()
    {
        Object.SetActive(true);
        return this;
    }

    public void Close()
    {
        StopAni();
        Object.SetActive(false);
    }

    public ShortMsg PlayAni()
    {
        // The last message faded to 0, and this one would stay invisible.
        cg.Value = 1;
        this.Sequence()
            .Append(tm.SwingIn())
            .Interval(duration)
            .Append(cg.FadeTo(0, 0.3f))
            .OnDone(Close).Id(this);
        return this;
    }

    public ShortMsg NoAni()
    {
        (cg.Value, tm.Object.LocalScale) = (1, Vector3.One);
        // Even without movement a sequence is needed, as its end closes the message.
        this.Sequence().Interval(duration).OnDone(Close).Id(this);
        return this;
    }

    public ShortMsg StopAni()
    {
        Tweens.Kill(this, complete: true);
        return this;
    }
}
