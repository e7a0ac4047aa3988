using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A hunter's card at the lower edge of a fight's screen: his bust, a gauge and a line below it. Chosen, it glows.</summary>
public class HunterCard : Button
{
    public const float Width = 104;

    Image glow;

    public Image Frame { get; private set; }
    public Image Bust { get; private set; }
    public Label Level { get; private set; }
    public Bar Gauge { get; private set; }
    public Row Foot { get; private set; }

    protected override void Build()
    {
        Object.Add<ButtonSfx>(s => s.soundOn = false);
        this.Size(Width, 112).With(
            glow = Kit.Ornament("selected_glow").Fill(-12).Hidden(),
            Frame = Kit.Piece("hunter_card"),
            // The bust may stand out of the card on all sides but the lower one.
            Area().Fill(-60, -60, -60, 38).Also<Rect, Mask>().With(Bust = Kit.Picture(null, 84).At(Align.Bottom)),
            Level = Label("", Theme.Text.Inked()).At(Align.TopLeft, 8, 54),
            Gauge = Kit.Bar("souls", 0, 92).At(Align.Top, 0, 73),
            Foot = Row(gap: 4, Align.Centre).Dock(Align.Bottom, 20, bottom: 5));
        (Face, Sink, Colours) = (Frame, 0, Theme.Frame);
    }

    protected override void StateChanged()
    {
        base.StateChanged();
        glow.Object.SetActive(IsChosen);
    }
}
