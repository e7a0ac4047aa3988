/*
 * Builds the weapon panel: picture, name and level at the top, effects in the middle, and two rows
 * of buttons at the bottom, for equipping and adding a star, then for sharpening by several levels
 * or by one. UpdateUI fills the parts, and the buttons call the handlers of the same class.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

public sealed partial class Pop_Weapon_Info
{
    Weapon_Slot weaponSlot;
    WeaponName weaponName;
    Label level, maxLevel, whatCopiesAreFor;
    WeaponEffects effects;
    TextButton btnEquip, upgradeDetail;
    DealButton transcend, upgrade;

    /// <summary>
    /// The close button clears the model's chosen weapon instead of hiding the panel, so that model
    /// and page stay in step. Only the button for a single level is made to repeat.
    /// </summary>
    protected override void Build() => this.With(Panel().Fill().With(
        Ornament("halo").Size(250, 250).At(Align.TopLeft, -36, -36),
        weaponSlot = Weapon_Slot(128).At(Align.TopLeft, 20, 20),
        Column(gap: 10).At(Align.TopLeft, 172, 28).With(
            weaponName = Part<WeaponName>().Width(228),
            Row(gap: 6).With(level = Label("", Theme.Name.In(Theme.Lantern)), maxLevel = Label("", Theme.Number.In(Theme.Mist)))),
        whatCopiesAreFor = Label("", Theme.Small).At(Align.TopLeft, 160, 155),
        CloseButton(() => UI.Models.Hunters.In.SelectWeapon(null)).At(Align.TopRight, 10, 10),
        effects = Part<WeaponEffects>(e => e.Height = 23).Width(436).At(Align.TopLeft, 20, 180),
        Row(gap: 12).At(Align.BottomLeft, 16, 84).With(
            btnEquip = SecondaryButton(Say(1003210), OnEquip).Size(216, 60),
            transcend = DealButton(ButtonKind.Price, Say("Add a star", "초월"), "stoneCw", clicked: OnTranscend).Size(216, 60)),
        Row(gap: 12).At(Align.BottomLeft, 16, 16).With(
            upgradeDetail = SecondaryButton(Say("Several levels", "한꺼번에"), OnUpgradeDetail).Size(216, 60),
            upgrade = DealButton(ButtonKind.Primary, Say("Sharpen", "벼리기"), "stone", clicked: OnUpgrade).Repeating().Size(216, 60))));
}
