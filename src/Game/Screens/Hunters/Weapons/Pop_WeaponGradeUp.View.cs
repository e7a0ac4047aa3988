/*
 * Builds the sharpening popup: the weapon's change between two step buttons, its effects, a line
 * for the reason of a refusal beside the stone count, and the buttons for one level and for
 * several. The texts start empty until Draw fills them, and presses go to the handlers of the same
 * class.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

public sealed partial class Pop_WeaponGradeUp
{
    WeaponChange change;
    Button back, onward;
    WeaponEffects effects;
    CurrencyPill txt_stone;
    Label more;
    DealButton lvUp, lvUpMax;

    protected override void Build() => this.With(WeaponChange.Frame(Say("Sharpen", "벼리기"), "stone", Close,
        change = Part<WeaponChange>().With(
            back = StepButton(isBack: true, OnBtnLeft).At(Align.TopLeft, 20, 66),
            onward = StepButton(isBack: false, OnBtnRight).At(Align.TopRight, 20, 66)),
        effects = Part<WeaponEffects>(),
        Row(gap: 26).With(
            more = Label("", Theme.Small).Aligned(Align.Right),
            txt_stone = CurrencyPill("stone")),
        Row(gap: 16).With(
            lvUp = DealButton(ButtonKind.Price, "", "stone", clicked: OnUpgrade).Size(250, 64),
            lvUpMax = DealButton(ButtonKind.Primary, "", "stone", clicked: OnBtnUpgradeToMax).Size(250, 64))));
}
