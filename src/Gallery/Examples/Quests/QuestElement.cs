/*
 * Draws one quest as a row with title, progress, reward and, at the right edge, either a claim
 * button or a word on its state. Build makes the parts once, and Setting fills them for whichever
 * quest the row is given.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

/// <summary>A quest in its list. What is done steps back.</summary>
sealed class QuestElement : Component
{
    QuestSlot _slot;
    Opacity opacity;
    Label title, count, reward, waiting;
    Bar progress;
    TextButton claim;

    /// <summary>
    /// The claim handler reads _slot at the click, not here, so it claims the quest that was set
    /// last. claim and waiting share one place.
    /// </summary>
    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        this.With(
            RowFrame().Fill(),
            title = Label("", Theme.Heading).OneLine(smallest: 16).Width(500).At(Align.TopLeft, 24, 10),
            progress = Bar("progress", 0, width: 440, thin: false).At(Align.TopLeft, 24, 46).With(
                count = Label("", Theme.Small.In(Theme.Paper).Inked()).At(Align.Centre, 0, 1)),
            Row(gap: 8).At(Align.Right, 196).With(reward = Label("", Theme.Heading), Icon("jewel", 36)),
            claim = PriceButton(Say(1007050), clicked: () => _slot.receive()).Size(148, 52).At(Align.Right, 20, 1),
            waiting = Label("", Theme.Text.In(Theme.Mist)).Width(148).Aligned(Align.Centre).At(Align.Right, 20));
    }

    /// <summary>
    /// Sets every part in each state, so nothing of a former quest stays behind: a row that was
    /// dimmed for max goes back to full opacity.
    /// </summary>
    public void Setting(QuestSlot slot)
    {
        _slot = slot;
        (title.Text, reward.Text, count.Text) = (slot.title, $"{slot.rewardJewel}", $"{Math.Min(slot.curPoint, slot.reqPoint)} / {slot.reqPoint}");
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
        progress.Value = slot.curPoint / (float)slot.reqPoint;
        progress.Kind = slot.state == Quest.QuestState.complete ? "hp_ally" : "progress";
        // Only complete shows the button, and the text beside it is then blank.
        claim.Object.SetActive(slot.state == Quest.QuestState.complete);
        waiting.Text = slot.state switch
        {
            Quest.QuestState.incomplete => Say(1007040),
            Quest.QuestState.max => Say(1007060),
            _ => "",
        };
        opacity.Value = slot.state == Quest.QuestState.max ? 0.5f : 1;
    }
}
