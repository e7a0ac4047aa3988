using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>A weapon and, below it, its level or its highest level, now and afterwards.</summary>
sealed class WeaponChange : Component
{
    WeaponName name;
    Label caption, before, after;

    internal Weapon_Slot Slot { get; private set; }

    protected override void Build() => this.Size(332, 368).With(Panel().Fill().With(
        Ornament("halo").Size(340, 340).At(Align.Top, 0, -70),
        Slot = Weapon_Slot(136).At(Align.Top, 0, 24),
        name = Part<WeaponName>(n => n.Align = Align.Top).Width(300).At(Align.Top, 0, 200),
        Column(align: Align.Top).At(Align.Bottom, 0, 16).With(
            caption = Label("", Theme.Small),
            Row(gap: 18).With(
                before = Label("", Theme.ScreenTitle.In(Theme.Paper)), Ornament("chevron"), after = Label("", Theme.ScreenTitle)))));

    /// <summary>
    /// A popup with this on the left, and on the right what the weapon gives, what the player owns for it, and the buttons.
    /// </summary>
    internal static PopupFrame Frame(
        string title, string icon, Action close, WeaponChange change, WeaponEffects effects, Component owned, Component buttons) =>
        PopupFrame(title, icon, close).Size(920, 496).With(Area().Fill().Free().With(
            change.At(Align.TopLeft, 28, 100),
            effects.Width(516).At(Align.TopRight, 28, 100),
            owned.At(Align.BottomRight, 28, 108),
            buttons.At(Align.BottomRight, 28, 28)));

    /// <summary>Without a next level, the weapon has reached the highest.</summary>
    internal void Show(string weapon, string what, int now, int? next)
    {
        Slot.Show(weapon);
        name.Show(weapon);
        (caption.Text, before.Text) = (what, $"LV.{now}");
        (after.Text, after.Colour) = next == null ? (Say(Constant.UI.MAX), Theme.Lantern) : ($"LV.{next}", Theme.Jade);
    }
}
