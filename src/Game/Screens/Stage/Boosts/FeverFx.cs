using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>A hunter lights the Blaze: he storms across the picture with his weapon and a few words, and is gone.</summary>
public sealed class FeverFx : UIObject
{
    const float Seconds = 1.6f, FigureScale = 1.2f;

    static readonly ImmutableArray<(float X, float Y, float Length)> streaks =
        [(60, 20, 300), (760, 12, 520), (980, 62, 380), (120, 76, 240), (640, 80, 200)];

    Figure skel;
    Label txtChat;
    Timeline storm;
    Turn turn;

    protected override void Build()
    {
        Object.Add<CanvasGroup>(g => g.BlocksTouches = false);
        turn = Object.Add<Turn>(t => t.Importance = Importance.Blaze);
        Rect band;
        this.With(
            band = Area().Size(1500, 88).At(Align.Centre, 0, 210).Turned(1.5f).With(
                Plain(Theme.Ink).Fill(0, -12, 0, -12), Plain(Theme.Lantern).Fill(0, -5, 0, -5),
                Plain(Theme.Ember).Fill(), Plain(Colour.Hex("#E0661A")).Dock(Align.Bottom, 36)),
            // In front of the fighters' bars and numbers, which hid the words. But like the band behind the interface: the last picture of a
            // stage that ends meanwhile holds all of it, and wipes it away.
            Area().Fill().Also<Rect, Sorting>(s => (s.Layer, s.Order) = (SortingLayerBase.DEFAULT_UI_SORTINGLAYER, -3)).With(
                skel = Figure("darkKnight", FigureScale).At(Align.Centre, -370, 226),
                txtChat = Label("", Theme.Moment.In(Theme.Paper).Inked(4)).At(Align.Centre, 160, 220)));
        // Behind the fighters, and in front of the scenery.
        band.Object.Add<Sorting>(s => (s.Layer, s.Order) = (FightLook.Layer, FightLook.Announcements));
        foreach (var (x, y, length) in streaks) band.With(Plain(Theme.Lantern.WithAlpha(0.55f)).Size(length, 5).At(Align.TopLeft, x, y));
        storm = Object.Add<Timeline>();
        // The Blaze lasts for some seconds of the battle's time. This plays faster in a fast battle, or it would take up half of the Blaze.
        storm.Speed = MathF.Sqrt(Math.Max(1, GTimer.speed));
        storm.Add("storm", Seconds, share => Pose(band, share)).At(1, EndEvent);
    }

    /// <summary>Moves the band, the hunter and his words in from the left, slowly on, and out to the right.</summary>
    void Pose(Rect band, float share)
    {
        band.Shift = new Vector2(Offset(share, 1500), 0);
        skel.Object.Rect.Shift = new Vector2(Offset(share, 1100) + 60 * share, 0);
        // The words leave together with the band: on anything else they can't be read.
        txtChat.Rect.Shift = new Vector2(OffsetIn(share - 0.04f, 1300) + OffsetOut(share, 1500) + 30 * share, 0);
    }

    static float Offset(float share, float width) => OffsetIn(share, width) + OffsetOut(share, width);
    static float OffsetIn(float share, float width) => -width * Ease.InCubic(1 - Math.Clamp(share / 0.16f, 0, 1));
    static float OffsetOut(float share, float width) => width * Ease.InCubic(Math.Clamp((share - 0.86f) / 0.14f, 0, 1));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.FeverFx.In, data =>
        {
            txtChat.Text = data.chat;
            skel.Show(data.skeletonData, FigureScale);
        }, param);
        skel.ShowHunter(((UIData.FeverFx.OpenData)param!).hunterID, FigureScale);
        skel.Render.PlayAnimation("attack_01", true);
        SoundMan.In.PlayOneshot(SoundId.Blaze);
        Hear(Constant.EVENT.STAGE_END, () =>
        {
            if (storm.Enabled) Close();
        });
        if (!turn.HasCome) StartRoutine(StormLater());
    }

    IEnumerator<Wait> StormLater()
    {
        storm.Enabled = false;
        yield return Wait.For(turn.Await());
        if (turn.HasCome) storm.Enabled = true;
        else Close();
    }

    public void EndEvent() => Close();
}
