/*
 * Builds the popup that adds a star: the weapon's change and effects, the two currencies that a
 * star costs, and one wide button. The button's handler is attached last, once the field has been
 * assigned.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

public sealed partial class Pop_WeaponTranscend
{
    WeaponChange change;
    WeaponEffects effects;
    CurrencyPill txt_cwStone, txt_jewel;
    TranscendButton btn_transcend;

    protected override void Build()
    {
        this.With(WeaponChange.Frame(Say("Add a star", "초월"), "stoneCw", Close,
            change = Part<WeaponChange>(),
            effects = Part<WeaponEffects>(),
            Row(gap: 26).With(txt_cwStone = CurrencyPill("stoneCw"), txt_jewel = CurrencyPill("jewel")),
            btn_transcend = Part<TranscendButton>().Size(516, 64)));
        btn_transcend.Clicked += OnTranscend;
    }
}
