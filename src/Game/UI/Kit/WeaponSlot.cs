/*
 * Draws one weapon from its table row and the player's data. Build makes the pieces once; Show
 * fills them and leaves stars and copies to ShowStars and ShowCopies. Nothing here follows later
 * changes of the data, so Show has to be called again after one.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>
/// A weapon with its level and, below, its copies for the next one: jade if they suffice. One that was never found is a shadow.
/// </summary>
public sealed class WeaponSlot : Component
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
            stars = Kit.Picture(null, 0).Fill(-12),
            arrow = Kit.Icon("arrow", 26).At(Align.TopRight, -5, -7));
    }

    public void Show(string weapon)
    {
        // The id must have a row in the weapon table, since its grade is read without a check.
        var (row, weapons) = (Tables.Weapon.Get(weapon)!, UserDataMan.data.weapons);
        var isFound = weapons.HasWeapon(weapon);
        Slot.Show(DynamicResourceManager.GetWeaponImage(weapon), row.grade);
        Slot.Art.Colour = isFound ? Colour.White : Theme.Ink;
        opacity.Value = isFound ? 1 : 0.38f;
        // The level also decides how many copies are needed, so it has a fallback of 1.
        var level = weapons.GetWeaponLv(weapon, 1);
        Slot.Corner = isFound ? $"{level}" : "";
        Slot.Mark = isFound && UserDataMan.data.hunters.CheckEquipWeapon(weapon) ? Kit.Say("worn", "장착") : "";
        ShowStars(weapons.GetWeaponCwLv(weapon, 0));
        ShowCopies(isFound, weapons.GetWeaponCount(weapon, 0), WeaponUpgrade.GetRequireCount(level, row.grade));
    }

    /// <summary>
    /// At level 0 the picture is hidden and no sprite is asked for.
    /// </summary>
    void ShowStars(int level)
    {
        stars.Object.SetActive(level > 0);
        if (level > 0) stars.Sprite = DynamicResourceManager.GetWeaponCwFxSprite(level);
    }

    /// <summary>
    /// With 3 of 5 copies the bar stands at 0.6; with 7 of 5 it is given 1.4, turns to "hp_ally"
    /// and the arrow shows. A weapon not found has an empty bar and no count, whatever is owned.
    /// </summary>
    void ShowCopies(bool isFound, int owned, int needed)
    {
        var canRise = isFound && owned >= needed;
        arrow.Object.SetActive(canRise);
        copies.Kind = canRise ? "hp_ally" : "progress";
        copies.Value = isFound ? owned / (float)needed : 0;
        count.Text = isFound ? $"{owned} / {needed}" : "";
    }
}

public static partial class Kit
{
    public static WeaponSlot WeaponSlot(string weapon, float size = 80)
    {
        var slot = Part<WeaponSlot>(w => w.Show(weapon)).Width(size);
        slot.Slot.Height(size);
        return slot;
    }
}
