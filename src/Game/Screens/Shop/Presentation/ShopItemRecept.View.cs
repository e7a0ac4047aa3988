using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

partial class ShopItemRecept
{
    /// <summary>More things than these stand in two rows. Ten boxes of bones may bring twenty kinds.</summary>
    const int InOneRow = 10;
    const float Gap = 8, Room = 1216;

    /// <summary>How far below the first row the second begins. The pieces' own height has room for their light.</summary>
    const float NextRow = 190;

    Label txtPackageName;
    Grid content;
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
            box = Picture(null, 0).At(Align.Bottom, 0, 116),
            Row(gap: 16, Align.Centre).Dock(Align.Top, 48, top: 60).With(
                Ornament("flourish"), txtPackageName = Label("", Theme.Moment), Ornament("flourish").Mirrored()),
            content = Part<Grid>(),
            objSkip = SecondaryButton(Say("Skip", "건너뛰기"), OnClickSkip).Size(260, 64).At(Align.Bottom, 0, 32),
            objClose = PrimaryButton(Say("Close", "닫기"), Close).Size(260, 64).At(Align.Bottom, 0, 32)));
        objSkip.Also<TextButton, AndroidBackReceiver>();
        objClose.Also<TextButton, AndroidBackReceiver>();
    }

    static StripEffect Fire(string colour) =>
        Part<StripEffect>(e => e.Strip = World.Current.Content.Sprites.Strip($"firework_{colour}")).Hidden();
}
