/*
 * Lays out the hunters page: purse, name, figure, table of stats and a row of faces. Everything
 * starts blank, and OnOpen and Select fill it through the fields set here.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

partial class Pan_Hunters
{
    CurrencyPill jewels, essence;
    Figure figure;
    Label name;
    RebirthMark rebirths;
    Column facts;
    Row roster;

    /// <summary>
    /// facts is a table of its own below the heading, equally wide, so the rows shown in it stay
    /// apart from the heading.
    /// </summary>
    protected override void Build() => this.With(Page("dosan",
        Header("hunters", Say("Hunters", "사냥꾼"), Close, jewels = CurrencyPill("jewel"), essence = CurrencyPill("essence")),
        Column(gap: 4).At(Align.TopLeft, 24, 92).With(name = Label("", Theme.ScreenTitle.Inked()), rebirths = RebirthMark(Theme.Number)),
        figure = Figure("darkKnight", touched: Strike).At(Align.BottomLeft, 160, 180),
        Piece("window_panel").Size(756, 496).At(Align.TopRight, 16, 96).With(
            Table(708).At(Align.Top, 0, 24).With(Heading(Say("Alone", "혼자일 때"), Say("By nature", "타고난 힘")), facts = Table(708))),
        roster = Row(gap: 11, Align.Centre).Dock(Align.Bottom, 84, bottom: 14)));
}
