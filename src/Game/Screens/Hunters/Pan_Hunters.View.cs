/*
 * Lays out the hunters' page in the theme of the record's stage: a header with two currencies and
 * a centred line, the chosen hunter at the left, his tabs at the right and the roster along the
 * bottom. Build only places the parts and keeps them in fields; Draw fills them from the record
 * and the model.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

public sealed partial class Pan_Hunters
{
    CurrencyPill assetJewel, assetEssence;
    HunterPopController leftPopController;
    HunterTabController rightTabController;
    Row roster;
    Label next;

    protected override void Build() => this.With(Page(UserDataMan.data.stageInfo.theme,
        Header("hunters", Say("Hunters", "사냥꾼"), Close, assetJewel = CurrencyPill("jewel"), assetEssence = CurrencyPill("essence")).With(
            next = Label("", Theme.Text).At(Align.Centre)),
        leftPopController = Part<HunterPopController>().Size(476, 516).At(Align.TopLeft, 16, 88),
        rightTabController = Part<HunterTabController>().Size(756, 516).At(Align.TopRight, 16, 88),
        roster = Row(gap: 11, Align.Centre).Dock(Align.Bottom, 84, bottom: 14)));
}
