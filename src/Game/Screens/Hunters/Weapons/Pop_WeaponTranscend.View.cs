using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

public sealed partial class Pop_WeaponTranscend
{
    WeaponChange change;
    WeaponEffects effects;
    CurrencyPill txt_cwStone, txt_jewel;
    UICost cwStoneCost, jewelCost;
    TextButton btn_transcend;

    protected override void Build() => this.With(WeaponChange.Frame(Say("To the stars", "초월"), "transcend_stone", Close,
        change = Part<WeaponChange>(),
        effects = Part<WeaponEffects>(),
        Row(gap: 26).With(txt_cwStone = CurrencyPill("transcend_stone"), txt_jewel = CurrencyPill("jewel")),
        Row(gap: 16).With(
            Column(gap: 8).With(
                Row(gap: 8).With(Icon("transcend_stone", 28), cwStoneCost = Part<UICost>()),
                Row(gap: 8).With(Icon("jewel", 28), jewelCost = Part<UICost>())),
            btn_transcend = PrimaryButton("", OnTranscend).Size(250, 64))));
}
