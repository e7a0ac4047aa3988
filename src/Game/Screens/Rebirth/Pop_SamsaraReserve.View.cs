/*
 * Lays out the popup for an automatic rebirth: the stage slider, a slot for each hell, the tickets
 * and two buttons to reserve. The slider and the slots only change the choice; ReserveValueChanged
 * then redraws essence, price and buttons from it. Reserve takes that choice when a button is
 * pressed.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

partial class Pop_SamsaraReserve
{
    Slider slider;
    Row stageChoice;
    ReserveThemeSlot[] slots;
    Label txt_curStage, txt_maxStage, txt_reserveStage, txt_essence, txt_essence2X;
    CurrencyPill reserveTickets;
    TextButton btn1x, btn2x;

    protected override void Build()
    {
        // One slot for each name in THEME_TYPE, so a new member brings its own; made first because
        // the layout below takes them in.
        slots = [.. Enum.GetNames<THEME_TYPE>().Select(theme => Part<ReserveThemeSlot>(slot => slot.themeID = theme))];
        // The loop has a new variable for each round, so each handler keeps its own slot.
        foreach (var slot in slots) slot.Clicked += () => OnSelected(slot.themeID);
        this.With(PopupFrame(Say("Automatic rebirth", "자동 환생"), "rebirth", Close).With(Area().Size(Pop_Samsara.Width, Pop_Samsara.Height).With(
            Column(gap: 18, Align.Top).At(Align.Top).With(
                txt_reserveStage = Label("", Theme.PopupTitle),
                stageChoice = Row(gap: 28).Height(44).With(
                    txt_curStage = Label("", Theme.Number.In(Theme.Mist)), slider = Slider(620), txt_maxStage = Label("", Theme.Number.In(Theme.Mist))),
                Heading(Say("Then march into", "그다음 갈 곳")).Width(Pop_Samsara.Width),
                Row(gap: 19).With(slots)),
            reserveTickets = CurrencyPill("ticket", "", OnBtnPlusShop).At(Align.BottomLeft, 10, 12),
            Row(gap: 16).At(Align.BottomRight).With(
                Choice(Say("As it is", "그대로"), btn1x = PrimaryButton(Say("Reserve", "예약"), () => Reserve(SAMSARA_KIND.x1)), out txt_essence),
                Choice(Say("Twice", "두 배로"), btn2x = PriceButton("", "jewel", () => Reserve(SAMSARA_KIND.x2)), out txt_essence2X)))));
        reserveTickets.Icon.Sprite = Tables.Assets.GetSprite(nameof(AssetKind.samReserve));
        // Whole steps, because targetStage cuts the value to an int.
        slider.Step = 1;
        slider.Changed += _ => ReserveValueChanged();
    }

    /// <summary>
    /// The label comes back through out, so that the call can stand inside the layout and still
    /// fill a field.
    /// </summary>
    static Column Choice(string name, TextButton button, out Label brings) =>
        Column(gap: 6, Align.Top).With(
            Row(gap: 8).With(Label(name, Theme.Text.In(Theme.Bone)), Icon("essence", 32), brings = Label("", Theme.Number)),
            button.Size(248, 60));

    static void OnBtnPlusShop() => UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.passive));
}
