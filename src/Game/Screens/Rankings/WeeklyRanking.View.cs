/*
 * Lays out the ranking popup: the record keeper and his bubble on the left, tabs for kind and week
 * above the list, and the player's own row below. Title and speech start empty, because ShowKind
 * writes them for the chosen kind. The blank-page text and the waiting ring lie over the list, and
 * WeeklyRanking switches them on and off.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

// The record keeper stands beside his list, and the player's own row is the lit one below it.
partial class WeeklyRanking
{
    PopupFrame frame;
    Bubble talk;
    TabRow toggleKinds, toggleWeeks;
    LongList itemList;
    /// <summary>
    /// Inset by 12 and 36 like the list above it, which leaves both 622 of the 670 and keeps their
    /// columns in line.
    /// </summary>
    RankingElement _MyRanking;
    Label nothing;
    WaitRing loadingCover;

    protected override void Build()
    {
        ScrollView scroll;
        this.With(frame = PopupFrame("", "ranking", Close).Size(990, 632).With(Area().Fill().Free().With(
            Area().Fill(6, 66, 6, 8).Also<Rect, Mask>().With(Figure("recordKeeper", 0.7f).At(Align.BottomLeft, 90, -12)),
            talk = SpeechBubble("").At(Align.TopLeft, 52, 100),
            toggleKinds = Tabs(122, 48, gap: 6, Say(1006620), Say(1006640), Say(1006650)).At(Align.TopLeft, 312, 90),
            toggleWeeks = Tabs(118, 48, gap: 6, Say("This week", "이번 주"), Say("Last week", "지난주")).At(Align.TopRight, 36, 90),
            Panel().Size(670, 400).At(Align.TopRight, 24, 136).With(
                scroll = Scroll(itemList = LongList(rowHeight: 56, gap: 8).Padding(0, 12, 0, 12)).Fill(12, 2, 36, 2),
                ScrollBar(scroll).Dock(Align.Right, 12, top: 14, right: 12, bottom: 14),
                nothing = Label(Say("The page is still blank.", "아직 아무도 적히지 않았습니다."), Theme.Speech.In(Theme.Mist)).At(Align.Centre),
                loadingCover = Part<WaitRing>().At(Align.Centre)),
            RowFrame(isLit: true).Size(670, 64).At(Align.BottomRight, 24, 26).With(
                _MyRanking = Part<RankingElement>(row => row.Frame.Enabled = false).Fill(12, 0, 36, 0)))));
        // The tab's index is cast, so the tabs must stand in the order of KindState.
        toggleKinds.Opened += kind => ShowKind((KindState)kind);
        toggleWeeks.Opened += week => OnClcikWeekRanking(week == (int)WeekType.thisWeek);
    }
}
