/*
 * Lays out the page shown after a rebirth: the gatekeeper on the left and, in a panel on the
 * right, the essence gained, a table for the run, one for the time away, and a row for the rank.
 * The value labels start empty and are kept in fields, so that they can be filled after the layout
 * is built. The button closes the page.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

partial class Pop_SamsaraResult
{
    /// <summary>
    /// Two tables and the gap of 28 make 708, the width of the rank row below them.
    /// </summary>
    const float TableWidth = 340;

    Talker npc;
    Image objRankup;
    Label txt_get_amount, txt_curMaxStage, txt_maxStage, txt_elapsedTime, txt_offlineMaxStage, txt_minPerStage, txt_offlineLimitEssence;
    Label txtRankTitle, txtRankContent;

    protected override void Build()
    {
        // The essence figure uses a copy of Theme.Moment with its own size and colour, so the
        // theme's style stays as it is.
        this.With(Page("dosan",
            npc = Talker("gatekeeper", null, 0.96f).Dock(Align.Left, 500, top: 60),
            Piece("window_panel").Size(756, 672).At(Align.Right, 16).With(
                Row(gap: 16, Align.Centre).Dock(Align.Top, 40, top: 30).With(
                    Ornament("flourish"), Label(Say("Reborn", "환생했습니다"), Theme.ScreenTitle), Ornament("flourish").Mirrored()),
                Ornament("halo").Size(420, 420).At(Align.Top, 0, -66),
                Row(gap: 20, Align.Centre).Dock(Align.Top, 104, top: 92).With(
                    Icon("essence", 104), txt_get_amount = Label("", Theme.Moment with { Size = 64, Colour = Theme.Paper })),
                Label(Say("Essence buys rebirth levels and skills, at Hunters.", "정수로 사냥꾼의 환생 레벨과 기술을 올립니다."), Theme.Text.In(Theme.Bone))
                    .At(Align.Top, 0, 202),
                Row(gap: 28).At(Align.Top, 0, 240).With(
                    Table(TableWidth, gap: 4).With(
                        Heading(Say("This run", "이번 행군")),
                        Line(Say("Stage reached", "도달한 스테이지"), out txt_curMaxStage),
                        Line(Say("Best in this hell", "이 지옥의 최고 기록"), out txt_maxStage),
                        Line(Say("Time on the road", "걸은 시간"), out txt_elapsedTime)),
                    Table(TableWidth, gap: 4).With(
                        Heading(Say("While you are away", "자리를 비우면")),
                        Line(Say("They get as far as", "닿는 스테이지"), out txt_offlineMaxStage),
                        Line(Say("Stages a minute", "1분에 걷는 스테이지"), out txt_minPerStage),
                        Line(Say("Essence for a rebirth there", "거기서 환생하면 정수"), out txt_offlineLimitEssence))),
                objRankup = RowFrame(isLit: true).Size(708, 96).At(Align.Bottom, 0, 116).With(
                    Piece("rank_emblem").Size(64, 72).At(Align.Left, 24),
                    txtRankTitle = Label("", Theme.Name.In(Theme.Lantern)).At(Align.TopLeft, 108, 18),
                    txtRankContent = Label("", Theme.Text).OneLine(smallest: 14).Width(576).At(Align.TopLeft, 108, 54)),
                PrimaryButton(Say("Walk on", "다시 걷기"), Close).Size(300, 64).At(Align.Bottom, 0, 32).Also<TextButton, AndroidBackReceiver>())));
        // Gives the ids 1001550, 1001560, 1001570 and 1001580. Set after the layout, because npc
        // is made in it.
        npc.TouchLines = [.. Enumerable.Range(0, 4).Select(line => Say(1001550 + 10 * line))];
        npc.AnnoyedLine = Say(1001410);
    }

    /// <summary>
    /// Returns the whole line for the table and hands out its value label for the field, since the
    /// name is fixed and only the value is written later.
    /// </summary>
    static Fact Line(string name, out Label value)
    {
        var line = Fact(name).Height(50);
        value = line.Value;
        return line;
    }
}
