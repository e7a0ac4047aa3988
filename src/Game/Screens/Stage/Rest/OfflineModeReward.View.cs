/*
 * Lays out the popup: the record keeper with the speech bubble on the left, the report and the two
 * offers on the right. Build writes the fixed texts and keeps the changing parts in fields, which
 * RefreshUI fills whenever the model sends data. The buttons lead to the click handlers of the
 * same class.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

// Two ways to take the reward, each with what it brings. The record has the plain one already, so any way to close the popup takes it.
public sealed partial class OfflineModeReward
{
    /// <summary>
    /// RefreshUI shows limit1 below the limit stage, and objLimit from that stage on if a rebirth
    /// is possible; otherwise neither appears.
    /// </summary>
    Label away, txtBeforeStage, limit1, objLimit;
    Offer plain, twice;
    /// <summary>
    /// The button of the priced offer, kept because its price and whether it can be pressed depend
    /// on the data.
    /// </summary>
    TextButton btn;
    Bubble infoBaloon;
    Row objBoxParent;

    protected override void Build() => this.With(
        PopupFrame(Say("While you were away", "자리를 비운 사이"), "sleep").With(Area().Size(896, 488).With(
            Area().Fill(-18, -8, 0, -16).Also<Rect, Mask>().With(
                Figure("recordKeeper", 0.8f, OnClickNPC).At(Align.BottomLeft, 116, 0)),
            infoBaloon = SpeechBubble(Say("I count from the third minute on. After a day I go home.", "3분째부터 셉니다. 하루가 지나면 퇴근하고요."))
                .At(Align.TopLeft, 58, -16),
            Column(gap: 14, Align.Centre).Dock(Align.Right, 512, bottom: 286).With(
                away = Label("", Theme.Text.In(Theme.Lantern)),
                txtBeforeStage = Label("", Theme.Heading),
                objBoxParent = Row(gap: 28),
                limit1 = Label("", Theme.Body),
                objLimit = Label(Say("Too hard here? Be reborn, it counts.", "여기서 밀리면 환생하세요. 온 만큼 쳐 드려요."), Theme.Body)),
            plain = MakeOffer(Say("They brought you", "가져온 것"), PrimaryButton(Say("Take it", "받기"), OnClickReceive)).At(Align.BottomRight, 264),
            twice = MakeOffer(Say("Twice as much", "두 배로"), btn = PriceButton("", "jewel", OnCLick2xReward)).At(Align.BottomRight))));

    static Offer MakeOffer(string name, TextButton button) => Part<Offer>(o => o.Look(name, button));

    /// <summary>One of the two ways: the stage that it leads to, if it leads further, the souls, and the button.</summary>
    sealed class Offer : Component
    {
        Label stage, souls;
        Row stageRow;

        internal void Look(string name, TextButton button)
        {
            // The size fits the numbers in Build: two offers of 248 with a gap of 16 fill the
            // column's 512, hence the 264 for the left one. The height of 270 and the same gap
            // make the column's bottom of 286.
            this.Size(248, 270).With(Kit.Offer(name, button,
                Column(gap: 10).At(Align.Centre, 0, 6).With(
                    stageRow = Row(gap: 12).With(
                        Picture(DynamicResourceManager.GetQuestIcon("quest_stage"), 48),
                        stage = Label("", Theme.Name)),
                    Row(gap: 12).With(Icon("soul", 48), souls = Label("", Theme.Name)))));
        }

        /// <summary>
        /// Null hides the stage row. RefreshUI passes it to both offers when the doubled reward
        /// leads no further than the plain one, so that only the souls are compared.
        /// </summary>
        internal void Show(int? stage, BigNum souls)
        {
            stageRow.Appear(stage != null);
            (this.stage.Text, this.souls.Text) = (Say($"Stage {stage}", $"{stage}스테이지"), $"+ {souls.ToString("0.0")}");
        }
    }
}
