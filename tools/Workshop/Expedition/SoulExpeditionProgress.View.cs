/*
 * Lays out the popup of an expedition under way and fills it from a Data object. Build makes the
 * tree and keeps the parts that change in fields, which Draw writes to, so Draw needs Build to
 * have run. One flag, read from the data's state, decides both the wording beside the grade and
 * how the team moves. Each hunter gets a ProgressHunter, which Draw feeds through SetData.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpeditionProgress;

namespace LanternMarch.UIExpedition;

partial class SoulExpeditionProgress
{
    PopupFrame frame;
    Label grade, effect, booster, battles, time;
    Column progressInfo, progressReward;
    Row hunters;

    /// <summary>
    /// The button's lambda reads _data when it is clicked, so it calls the onComplete of the data
    /// drawn last. The time label is filled by Count, not by Draw.
    /// </summary>
    protected override void Build() => this.With(Veil(), frame = PopupFrame("", "dungeon", Close).Size(1000, 560).With(Area().Fill().Free().With(
        grade = Label("", Theme.Heading).At(Align.TopLeft, 130, 78),
        Row(gap: 20).At(Align.TopLeft, 130, 106).With(
            effect = Label("", Theme.Small),
            booster = Label(Say("With provisions", "채비 챙김"), Theme.Small.In(Theme.Lantern)),
            battles = Label("", Theme.Small)),
        time = Label("", Theme.Moment).At(Align.TopRight, 40, 80),
        Panel().Size(560, 316).At(Align.TopLeft, 28, 138).With(Column(gap: 10).Fill(16).With(
            Label(Say(1014170), Theme.Text.In(Colour.White)), progressInfo = Column(gap: 10))),
        Panel().Size(364, 316).At(Align.TopRight, 28, 138).With(progressReward = Part<Column>(static c => (c.Gap, c.Stretch) = (10, true)).Fill(16)),
        hunters = Row(gap: 4).At(Align.BottomLeft, 40, 20),
        PrimaryButton(Say("Take", "받기"), () => _data.onComplete?.Invoke()).At(Align.Bottom, 0, 24))));

    /// <summary>
    /// Called by refreshUI for each new Data. Lists that are null are shown as empty ones.
    /// </summary>
    void Draw(Data data)
    {
        var isComplete = data.state == Status.complete;
        frame.Title.Text = data.hellName;
        // The hardest grade, 5, keeps the text of an expedition that is under way.
        if (data.hellLv > 0) grade.Text = $"{HellGrade.Name(data.hellLv)} {Say(isComplete && data.hellLv < 5 ? 1014530 : 1014460)}";
        // Runs for a level of 0 or less too, where the label keeps the text it had.
        grade.Colour = HellGrade.Colour(data.hellLv);
        // The inner Say turns the effect into a text, which the outer one takes as its argument.
        // An effect outside the four named ones gets 1014470.
        effect.Text = Say(1014280, Say(data.effect switch
        {
            SpecailEffect.weapon => 1014390,
            SpecailEffect.stone => 1014400,
            SpecailEffect.sacrifice => 1014410,
            SpecailEffect.hellCoin => 1014420,
            _ => 1014470,
        }));
        booster.Appear(data.isBooster);
        battles.Text = Say($"Fights: {data.battleCount}", $"싸움 {data.battleCount}번");
        // Index pairs each entry with its position from 0, which SetData takes as its second
        // argument.
        progressInfo.Show((data.Progresses ?? []).Index(), static (InfoElement line, (int Index, Progress Progress) told) =>
            line.SetData(told.Progress, told.Index));
        progressReward.Show(data.items ?? [], static (ValueRow row, Item item) => row.Height(40).Show(item.name, $"{item.count}"));
        // This lambda can't be static like those above, since it captures isComplete.
        hunters.Show(data.hunters ?? [], (ProgressHunter row, UIData.SoulExpeditionProgress.Hunter hunter) => row.SetData(hunter, isComplete));
    }
}

/// <summary>A member of the team, who walks until the expedition is complete.</summary>
public sealed class ProgressHunter : Component
{
    const float Scale = 0.5f;

    Figure figure;
    Image special;

    protected override void Build() => this.Size(64, 76).With(
        figure = Part<Figure>().At(Align.Bottom), special = Icon("bolt", 20).At(Align.TopRight));

    /// <summary>
    /// The bolt is set first, because a hunter without a skel leaves the method early, with neither
    /// a figure shown nor an animation started.
    /// </summary>
    public void SetData(UIData.SoulExpeditionProgress.Hunter hunter, bool isComplete)
    {
        special.Appear(hunter.isSpecial);
        if (!figure.Appear(hunter.skel != null)) return;
        figure.Show(hunter.skel!.Name, Scale);
        figure.Render.PlayAnimation(isComplete ? "idle_01" : "run_01", isLoop: true);
    }
}
