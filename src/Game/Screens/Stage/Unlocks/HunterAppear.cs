using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Introduces a hunter who joins, in a band over the fight. He stays until the player has seen enough, or for a moment.</summary>
public sealed class HunterAppear : UIObject
{
    const float FigureScale = 2.3f, Height = 340, Top = 176;

    Figure skel;
    Label txtName, txtNickName, txtStory;
    Button btnClose;
    Timeline anim;

    /// <summary>Seconds until it can be closed, and until it goes by itself.</summary>
    public float btnClostPossibleTime { get; set; } = 2;
    public float disappearTime { get; set; } = 7;

    protected override void Build()
    {
        Rect band, words;
        var opacity = Object.Add<Opacity>();
        this.With(
            // Only the close button closes it: a press that was meant for the fight must not.
            Plain(Theme.Veil.WithAlpha(0.5f)).Fill(),
            band = Area().Dock(Align.Top, Height, top: Top).With(
                Plain(Theme.Ink.WithAlpha(0.94f)).Fill(), Plain(Theme.Gold).Dock(Align.Top, 2), Plain(Theme.Ember).Dock(Align.Bottom, 4),
                Ornament("halo").Size(640, 640).At(Align.Centre, -370, 6)),
            // The hunter's feet are on the band's lower edge.
            skel = Figure("darkKnight", FigureScale).At(Align.Centre, -370, 30),
            words = Area().Fill().With(Column(gap: 14).At(Align.Centre, 230, 10).With(
                Column(gap: 4).Width(540).With(
                    txtNickName = Label("", Theme.Heading.In(Theme.Bone)),
                    txtName = Label("", Theme.Moment)),
                txtStory = Label("", Theme.Speech))),
            btnClose = CloseButton(OnClickClose).At(Align.TopRight, 32, 196).Also<Button, AndroidBackReceiver>());
        anim = Object.Add<Timeline>();
        anim.Add("appear", 1.2f, share =>
        {
            var (here, gone) = (Ease.OutQuart(Math.Min(1, share * 2)), Ease.InQuad(Math.Max(0, share * 2 - 1)));
            opacity.Value = here - gone;
            band.Object.LocalScale = new Vector3(1, here, 1);
            skel.Object.Rect.Shift = new Vector2(-500 * (1 - here) + 160 * gone, 0);
            words.Shift = new Vector2(300 * (1 - here) - 60 * gone, 0);
        }).At(0.5f, StopAnimationPoint).At(1, Close);
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        btnClose.Interactable = false;
        Follow(UIData.HunterAppear.In, Show, param);
        skel.PlayAnimationOneShot("attack_01");
        SoundMan.In.PlayOneshot(SoundId.CutIn);
        StartRoutine(After(btnClostPossibleTime, ActiveCloseBtn));
        StartRoutine(After(disappearTime, OnClickClose));
        Hear(Constant.EVENT.STAGE_END, Close);
    }

    void Show(UIData.HunterAppear.Data data)
    {
        (txtName.Text, txtNickName.Text, txtStory.Text) = (data.hunter.name, data.hunter.nickName, data.hunter.story);
        txtStory.Within(540);
        skel.Show(data.hunter.skeletonData, FigureScale);
    }

    /// <summary>Stops the animation in the middle, while the hunter is in sight.</summary>
    public void StopAnimationPoint() => anim.Enabled = false;

    /// <summary>Lets the animation go on to its end, where the screen closes.</summary>
    public void OnClickClose() => anim.Enabled = true;

    public void ActiveCloseBtn() => btnClose.Interactable = true;

    static IEnumerator<Wait> After(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
