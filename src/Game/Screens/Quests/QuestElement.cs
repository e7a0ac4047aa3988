/*
 * Draws one quest as a row of the list. Quest.Show gives each row a QuestSlot through Setting,
 * which writes its parts for either case, so a row can take another slot without keeping traces of
 * the last. Build and Setting run down the same chain: QuestElement for title, reward and claim
 * button, CountingElement for the bar, then the kind's own parts. An override calls its base
 * first, since it changes or adds to what the base made.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Tables.Quest;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIQuest;

/// <summary>A quest in its list. A finished one is faded.</summary>
public abstract class QuestElement : Component
{
    const int Claim = 1007050, NotYet = 1007040, Done = 1007060;

    QuestSlot _slot;
    Opacity opacity;
    Label txtWaiting;
    TextButton btnReceive;
    Particles objFx;

    /// <summary>Wide enough for all of its kind, so that pictures and figures stand in columns.</summary>
    protected Rect reward { get; private set; }

    protected Label txtTitle { get; private set; }
    protected Label txtJewel { get; private set; }

    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        this.With(
            RowFrame().Fill(),
            txtTitle = Label("", Theme.Heading).OneLine(smallest: 16).Width(560).At(Align.TopLeft, 24, 10),
            reward = Area().Size(80, 36).At(Align.Right, 196).With(
                Icon("jewel", 36).At(Align.Left), txtJewel = Label("", Theme.Heading).At(Align.Right)),
            btnReceive = PriceButton(Say(Claim), clicked: OnClickReceive).Size(148, 52).At(Align.Right, 20, 1),
            txtWaiting = Label("", Theme.Text.In(Theme.Mist)).Width(148).Aligned(Align.Centre).At(Align.Right, 20),
            objFx = Part<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 24)).At(Align.Right, 94).Hidden());
    }

    public virtual void Setting(QuestSlot slot)
    {
        // Kept for OnClickReceive, so that a press claims the quest that the row shows now.
        _slot = slot;
        (txtTitle.Text, txtJewel.Text) = (slot.title, $"{slot.rewardJewel}");
        // A finished daily quest has a reward of 0, so its jewel goes too.
        reward.Object.SetActive(slot.rewardJewel > 0);
        // The button and txtWaiting share one place: a claimable quest shows the button over an
        // empty text, an unfinished or finished one the text alone.
        btnReceive.Object.SetActive(slot.state == QuestState.complete);
        txtWaiting.Text = slot.state switch
        {
            QuestState.incomplete => Say(NotYet),
            QuestState.max => Say(Done),
            _ => "",
        };
        opacity.Value = slot.state == QuestState.max ? 0.5f : 1;
    }

    void OnClickReceive()
    {
        // Build leaves the sparks hidden, so they are switched on before they play.
        objFx.Object.SetActive(true);
        objFx.Play();
        _slot.receive();
    }
}

/// <summary>A quest with a count, which it shows as a bar.</summary>
public abstract class CountingElement : QuestElement
{
    Bar slider;
    Label txtCount;

    protected override void Build()
    {
        base.Build();
        this.With(
            slider = Bar("progress", 0, width: 360, thin: false).At(Align.TopLeft, 24, 46),
            txtCount = Label("", Theme.Small.In(Theme.Paper)).At(Align.TopLeft, 396, 47));
    }

    public override void Setting(QuestSlot slot)
    {
        base.Setting(slot);
        // Capped for the text: 12 points of 10 read as 10 / 10.
        txtCount.Text = $"{Math.Min(slot.curPoint, slot.reqPoint)} / {slot.reqPoint}";
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
        slider.Value = slot.curPoint / (float)slot.reqPoint;
        slider.Kind = slot.state == QuestState.complete ? "hp_ally" : "progress";
    }
}

public sealed class DailyElement : CountingElement;

/// <summary>An achievement: it goes on in steps, so it also shows the current one.</summary>
public sealed class AchivementElement : CountingElement
{
    Label txtLevel;

    protected override void Build()
    {
        base.Build();
        this.With(txtLevel = Label("", Theme.Small.In(Theme.Lantern)).At(Align.TopLeft, 520, 47));
    }

    public override void Setting(QuestSlot slot)
    {
        base.Setting(slot);
        txtLevel.Text = UI.Kit.Say($"Step {slot.lv}", $"{slot.lv}단계");
    }
}

/// <summary>A challenge: done once, with a picture and two lines of text.</summary>
public sealed class ChallengeElement : QuestElement
{
    Image icon;
    Label txtContent;

    protected override void Build()
    {
        base.Build();
        // The base has placed the title at 24; it moves right to 92 to make room for the picture.
        txtTitle.At(Align.TopLeft, 92, 8);
        reward.Width(108);
        this.With(icon = Picture(null, 56).At(Align.Left, 20), txtContent = Label("", Theme.SmallBody).At(Align.TopLeft, 92, 38));
    }

    public override void Setting(QuestSlot slot)
    {
        // The base writes the bare number into txtJewel, so the form with the X has to come after
        // it.
        base.Setting(slot);
        (icon.Sprite, txtContent.Text, txtJewel.Text) = (slot.icon, slot.contents, $"X {slot.rewardJewel}");
    }
}
