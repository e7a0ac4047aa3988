/*
 * Lays out the events popup: the crier on the left, a row of tabs, and a panel that holds all
 * three pages, hidden at first. The other half of the class decides which page is open; the two
 * meet in the pages array, the tabs and the OpenTab handler.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIEvent;

partial class Pop_Event
{
    /// <summary>
    /// Places in both the pages array and the tab row, so they have to change along with either.
    /// </summary>
    const int Attendance = 0, Packages = 2;

    /// <summary>A tab, and what the crier says about it.</summary>
    (Component Tab, int Line)[] pages;

    TabRow tabs;
    Talker npc;
    Label txtResetDay;

    protected override void Build()
    {
        // Must keep the order of the labels given to Tabs below, as OpenTab uses a tab's number as
        // the index here.
        pages = [(Part<UI_HellAttendanceReward>(), 1009220), (Part<UI_PaymentReward>(), 1009250), (Part<AlivePackage>(), 1009230)];
        this.With(PopupFrame(Say("Events", "이벤트"), "gift", Close).Size(1108, 640).With(Area().Fill().Free().With(
            txtResetDay = Label("", Theme.Small.In(Theme.Mist)).At(Align.TopRight, 84, 26),
            Area().Fill(6, 66, 6, 8).Also<Rect, Mask>().With(
                npc = Talker("crier", NPCKind.events, 0.7f).Dock(Align.Left, 330, left: -12, top: 22)),
            tabs = Tabs(236, 44, gap: 10, Say("Attendance", "출석부"), Say("Thank-you gifts", "감사 선물"), Say("Bundles", "꾸러미"))
                .At(Align.TopLeft, 342, 88),
            Panel().Size(760, 488).At(Align.TopLeft, 330, 132).With(
                // Cuts off the tabs where they slide in from the side.
                Area().Fill(4).Also<Rect, Mask>().With([.. pages.Select(page => page.Tab.Fill(-4).Hidden())])))));
        tabs.Opened += OpenTab;
        npc.TouchLines = [Say(1009290), Say(1009300), Say(1009310), Say(1009320)];
        npc.AnnoyedLine = Say("I shall report this. To myself, first.", "이거 소문낼 거예요. 저한테 제일 먼저요.");
    }
}
