using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>
/// A weapon with its level and, below, its copies for the next one: jade if they suffice. While the player can sharpen it, an arrow says
/// so, but not where a touch does nothing. One that was never found is a shadow.
/// </summary>
public sealed class Weapon_Slot : Component
{
    Image stars, arrow;
    Bar copies;
    Label count;
    Opacity opacity;

    public ItemSlot Slot { get; private set; }

    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        Object.Add<Column>(c => (c.Gap, c.Stretch) = (6, true));
        this.Fit().With(
            Slot = Kit.ItemSlot(),
            copies = Kit.Bar("progress", 0, width: 80, thin: false).With(
                count = Label("", Theme.Small.In(Theme.Paper).Inked()).At(Align.Centre, 0, 1)));
        Slot.With(
            stars = Kit.Picture(null, 0).Fill(),
            arrow = Kit.RisingArrow(26).At(Align.TopRight, -5, -7));
        // The letters stay before the stars.
        stars.Object.SiblingIndex = Slot.Art.Object.SiblingIndex + 1;
    }

    public void Show(string weapon, bool isChosen = false, Action? clicked = null)
    {
        Slot.Touched = clicked;
        var (row, weapons) = (Tables.Weapon.Get(weapon)!, UserDataMan.data.weapons);
        var isFound = weapons.HasWeapon(weapon);
        Slot.Show(DynamicResourceManager.GetWeaponImage(weapon), row.grade);
        Slot.Art.Colour = isFound ? Colour.White : Theme.Ink;
        opacity.Value = isFound ? 1 : 0.38f;
        var level = weapons.GetWeaponLv(weapon, 1);
        Slot.Corner = isFound ? $"{level}" : "";
        Slot.Mark = UserDataMan.data.hunters.CheckEquipWeapon(weapon) ? Kit.Say("held", "장착") : "";
        Slot.IsChosen = isChosen;
        arrow.Object.SetActive(Slot.Interactable && Logic_Weapon.IsUpgradePossible(weapon) == Logic_Weapon.UpgradePossibleState.possible);
        ShowStars(weapons.GetWeaponCwLv(weapon, 0));
        ShowCopies(isFound, weapons.GetWeaponCount(weapon, 0), WeaponUpgrade.GetRequireCount(level, row.grade));
    }

    /// <summary>To be called when the weapon has gained a level or a star.</summary>
    public void ShowFx()
    {
        Slot.Object.Punch(new(0.12f, 0.12f, 0), 0.25f, vibrato: 5);
        Slot.Art.ShineOnce();
    }

    void ShowStars(int level)
    {
        stars.Object.SetActive(level > 0);
        if (level > 0) stars.Sprite = DynamicResourceManager.GetWeaponCwFxSprite(level);
    }

    void ShowCopies(bool isFound, int owned, int needed)
    {
        copies.Kind = owned >= needed ? "hp_ally" : "progress";
        copies.Value = isFound ? owned / (float)needed : 0;
        count.Text = isFound ? $"{owned} / {needed}" : "";
    }
}

public static partial class Kit
{
    public static Weapon_Slot Weapon_Slot(float size = 80)
    {
        var slot = Part<Weapon_Slot>().Width(size);
        slot.Slot.Height(size);
        return slot;
    }

    public static Weapon_Slot Weapon_Slot(string weapon, float size = 80)
    {
        var slot = Weapon_Slot(size);
        slot.Show(weapon);
        return slot;
    }
}
