/*
 * Lays out the rebirth popup: the gatekeeper with his bubble, two offers side by side and, below
 * them, the panel for the automatic rebirth. The texts that depend on the run start empty and are
 * written by _RefeshUI, the time on the road by TimeSpendCo. Both offers lead to OnBtnSamsara and
 * differ in the kind they pass.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

partial class Pop_Samsara
{
    /// <summary>The size of the content. Pop_SamsaraReserve, which opens over it, has the same, and so covers it.</summary>
    internal const float Width = 896, Height = 488;

    Bubble txt_samLimitGuide;
    Label txt_curMaxStage, txt_playtime, txt_1x_reward, txt_2x_reward, txt_impossibleReason;
    /// <summary>
    /// Kept because their text and state change with jewels and reservation; the plain rebirth
    /// button stays as built.
    /// </summary>
    TextButton btn_2xSam, reserve;

    /// <summary>
    /// The right-hand part begins at 384: the panel is 512 wide and stands at the right edge, and
    /// 384 + 512 is the Width of 896.
    /// </summary>
    protected override void Build() => this.With(
        PopupFrame(Say("Rebirth", "환생"), "rebirth", Close).With(Area().Size(Width, Height).With(
            Area().Fill(-18, -8, 0, -16).Also<Rect, Mask>().With(Figure("gatekeeper", 0.8f).At(Align.BottomLeft, 150, -62)),
            txt_samLimitGuide = SpeechBubble("").At(Align.TopLeft, 40, 10),
            Row(gap: 10, Align.Left).At(Align.TopLeft, 384, 4).With(
                Picture(DynamicResourceManager.GetQuestIcon("quest_stage"), 36), txt_curMaxStage = Label("", Theme.Heading)),
            txt_playtime = Label("", Theme.Text.In(Theme.Bone)).At(Align.TopRight, 0, 12),
            Offer(Say("As it is", "그대로"), PrimaryButton(Say("Be reborn", "환생하기"), () => OnBtnSamsara(SAMSARA_KIND.x1)),
                Essence(84, txt_1x_reward = Label("", Theme.ScreenTitle.In(Theme.Paper)))).Height(314).At(Align.TopRight, 264, 56),
            Offer(Say("Twice the essence", "정수를 두 배로"), btn_2xSam = PriceButton("", "jewel", () => OnBtnSamsara(SAMSARA_KIND.x2)),
                Essence(104, txt_2x_reward = Label("", Theme.ScreenTitle.In(Theme.Paper)))).Height(314).At(Align.TopRight, 0, 56),
            Panel().Size(512, 100).At(Align.BottomRight).With(
                Picture(World.Current.Content.Sprites.Find("icon/boost_rebirth"), 56).At(Align.Left, 18),
                Column(gap: 2).At(Align.Left, 90).With(
                    Label(Say("Automatic rebirth", "자동 환생"), Theme.Number),
                    txt_impossibleReason = Label("", Theme.SmallBody).Width(244)),
                reserve = SecondaryButton("", OnBtnReserve).Size(148, 56).At(Align.Right, 18)))));

    /// <summary>
    /// The size is that of the icon alone; the halo is 230 in both offers, so the doubled essence
    /// looks larger.
    /// </summary>
    static Rect Essence(float size, Label amount) => Area().Fill().With(
        Ornament("halo").Size(230, 230).At(Align.Top, 0, 16), Icon("essence", size).At(Align.Centre, 0, 40), amount.At(Align.Top, 0, 186));
}
