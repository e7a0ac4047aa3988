/*
 * Shows one hell as a slot with its picture, grade and state, and reports a touch with its index.
 * SetData may be called again on the same marker: it sets each part for the new status and
 * replaces the walking routine.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UIData.SoulExpedition.Data;

namespace LanternMarch.UIExpedition;

/// <summary>A hell on the expedition's map. The lantern bearer walks over it while a team is there.</summary>
public sealed class Dungeon : ItemSlot
{
    const float SecondsPerStep = 0.5f, Stride = 6;

    Label txtGrade;
    Image imgBringer, badge;
    Routine? walk;
    int dunIndex;
    bool isCheck;
    Action<string>? _detail;

    protected override void Build()
    {
        base.Build();
        Touched = OnClickIcon;
        this.With(
            imgBringer = Kit.Picture(World.Current.Content.Sprites.Find("face/bringer"), 64).At(Align.Centre, 0, 4),
            txtGrade = Label("", Theme.Small).OneLine(smallest: 14).Dock(Align.Bottom, 24, left: 8, right: 8, bottom: 8).Aligned(Align.Centre),
            badge = Kit.Badge().Hidden());
    }

    /// <summary>
    /// The grade must lie from 1 to 5, because HellGrade.Picture uses grade - 1 as an index and
    /// throws outside that range.
    /// </summary>
    public Dungeon SetData(int index, int grade, Status status, Action<string>? detail)
    {
        (_detail, dunIndex) = (detail, index);
        Show(HellGrade.Picture(grade), grade);
        (txtGrade.Text, txtGrade.Style) = (HellGrade.Name(grade), Theme.Small.In(HellGrade.Colour(grade)).Inked());
        Mark = status switch { Status.running => Kit.Say("out", "원정 중"), Status.complete => Kit.Say("back", "돌아옴"), _ => "" };
        badge.Object.SetActive(status == Status.complete);
        Art.Colour = status == Status.running ? Theme.Ash : Colour.White;
        imgBringer.Object.SetActive(status == Status.running);
        // Without this, a marker that is filled twice while running would have two routines moving
        // the bearer.
        walk?.Stop();
        if (status == Status.running) walk = imgBringer.StartRoutine(Walk());
        return this;
    }

    IEnumerator<Wait> Walk()
    {
        while (true)
        {
            SwitchBringer();
            yield return Wait.Seconds(SecondsPerStep);
        }
    }

    void SwitchBringer()
    {
        // Alternates between 0 and 6, one change every half second, so a full step up and down
        // takes a second.
        imgBringer.Rect.Shift = new(0, isCheck ? Stride : 0);
        isCheck = !isCheck;
    }

    public void OnClickIcon() => _detail?.Invoke($"{dunIndex}");
}
