using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

partial class ShopItemRecept
{
    /// <summary>How many things fit into the row without scrolling. Ten boxes bring no more kinds.</summary>
    const int Seen = 10;
    const float Gap = 8, Widest = 1272;

    /// <summary>How far the light of the outermost pieces reaches.</summary>
    const float Glow = 28;

    Label txtPackageName;
    ScrollView scrollrect;
    Row content;
    Image box;
    StripEffect[] fires;
    TextButton objSkip, objClose;

    protected override void Build()
    {
        fires = [Fire("gold"), Fire("jade"), Fire("blood")];
        this.With(Page(NightMarket,
            Plain(Theme.Ink.WithAlpha(0.55f)).Fill(),
            Area().Fill().With(fires),
            Ornament("halo").Size(900, 620).At(Align.Bottom, 0, -150),
            box = Picture(null, 210).At(Align.Bottom, 0, 116),
            Row(gap: 16, Align.Centre).Dock(Align.Top, 48, top: 60).With(
                Ornament("flourish"), txtPackageName = Label("", Theme.Moment), Ornament("flourish").Mirrored()),
            scrollrect = Scroll(content = Row(Gap).Padding(Glow, 0, Glow, 0), across: true).At(Align.Top, 0, 120),
            objSkip = SecondaryButton(Say("Skip", "건너뛰기"), OnClickSkip).Size(260, 64).At(Align.Bottom, 0, 32),
            objClose = PrimaryButton(Say("Close", "닫기"), Close).Size(260, 64).At(Align.Bottom, 0, 32)));
        objSkip.Also<TextButton, AndroidBackReceiver>();
        objClose.Also<TextButton, AndroidBackReceiver>();
    }

    static StripEffect Fire(string colour) =>
        Part<StripEffect>(e => e.Strip = World.Current.Content.Sprites.Strip($"firework_{colour}")).Hidden();
}
