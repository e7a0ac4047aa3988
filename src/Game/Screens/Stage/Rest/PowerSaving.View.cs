/*
 * Builds the dark cover with the walking figures, the stage, the clock, the tickets, the battery
 * and the slider that ends the rest. RefreshUI fills the stage and tickets, RunClock the date,
 * time and battery. The black picture lies outside page, so it keeps its full cover while
 * canvasGroup dims the rest.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

// Dark and nearly still: the player's own hunters walk behind the lantern.
public sealed partial class PowerSaving
{
    Label txtTheme, txtCurStage, newGround, txtDate, txtTime, txtBaterry;
    Bar sliderBaterry;
    Slider sliderDrag;
    /// <summary>
    /// objCharge follows the charger in each Update; flag shows only in the recording state.
    /// </summary>
    Image objCharge, flag;
    /// <summary>
    /// A point without size that carries halo, flag and marchers, so one Shift moves them together.
    /// Gather inserts each figure at sibling index 2 and so counts on halo and flag being the first
    /// two children.
    /// </summary>
    Rect objMoving;
    TicketBase ticketPvp, ticketDun;
    /// <summary>
    /// Kept as whole rows to be hidden: duels and temple until they are unlocked, battery while the
    /// device reports no level.
    /// </summary>
    Row duels, temple, battery;
    Opacity canvasGroup;

    protected override void Build()
    {
        Rect page;
        this.With(
            Part<Image>(i => i.Colour = Colour.Hex("#08070C")).Fill(),
            page = Area().Fill().With(
                objMoving = Area().Size(0, 0).At(Align.Centre, 150, -40).With(
                    Ornament("halo").Size(340, 340).At(Align.Centre, 84, 8),
                    flag = Icon("team", 64).At(Align.Centre, 0, 62)),
                Column(gap: 4).At(Align.TopLeft, 48, 40).With(
                    txtTheme = Label("", Theme.Heading.In(Theme.Bone)),
                    Row(gap: 10).With(
                        Label(Say("Stage", "스테이지"), Theme.Heading.In(Theme.Bone)),
                        txtCurStage = Label("", Theme.Moment),
                        newGround = Label(Say("new ground", "처음 가는 길"), Theme.Number.In(Theme.Bone)))),
                Column(gap: 4, Align.TopRight).At(Align.TopRight, 48, 40).With(
                    txtDate = Label("", Theme.Heading.In(Theme.Bone)), txtTime = Label("", Theme.Moment.In(Theme.Paper))),
                Column(gap: 6).At(Align.BottomLeft, 48, 40).With(
                    duels = Row(gap: 12).With(
                        Picture(Assets.GetSprite("pvp"), 40), Label(Say("Duels", "결투"), Theme.Number.In(Theme.Bone)),
                        ticketPvp = TicketCounter(TicketKind.pvp, Theme.Name.In(Theme.Bone))),
                    temple = Row(gap: 12).With(
                        Picture(Assets.GetSprite("dun"), 40), Label(Say("Temple", "사원"), Theme.Number.In(Theme.Bone)),
                        ticketDun = TicketCounter(TicketKind.dun, Theme.Name.In(Theme.Bone)))),
                battery = Row(gap: 8).At(Align.BottomRight, 48, 54).With(
                    objCharge = Icon("bolt", 24),
                    txtBaterry = Label("", Theme.Number.In(Theme.Bone)),
                    Row(gap: 1).With(sliderBaterry = Bar("hp_ally", 0, 56, thin: false), Plain(Theme.Ash).Size(4, 10))),
                Label(Say("Slide to come back", "밀어서 돌아오기"), Theme.Number.In(Theme.Bone)).At(Align.Bottom, 0, 92),
                sliderDrag = Slider(420).At(Align.Bottom, 0, 44).Also<Slider, AndroidBackReceiver>(key => key.onReceived += Close)));
        // Sits on page, so a single value dims all its children: 1 after a touch, 0.5 once the
        // waiting times are over.
        canvasGroup = page.Object.Add<Opacity>();
        // Dragging counts as a touch, so the picture stays bright and the wait starts over.
        sliderDrag.Changed += _ => OnTouch();
        // Only letting go decides: at 0.95 the screen closes, at 0.85 the slider goes back to 0,
        // since ReachedEnd is 0.9.
        sliderDrag.Released += PointerUp;
    }
}
