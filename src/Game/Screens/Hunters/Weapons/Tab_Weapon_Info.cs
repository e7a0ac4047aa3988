/*
 * Fills a two-column grid with one shelf per grade, and each shelf with one slot per weapon of
 * that grade. UpdateScrollView passes the hunter and the marked weapon down to the shelves, which
 * take their weapons from the tables and what is owned from the user data. A press goes the other
 * way, through Choose to the hunters' model.
 */
using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>All weapons of a hunter, grade by grade, and the stones that raise them.</summary>
public sealed class Tab_Weapon_Info : Component
{
    CurrencyPill txt_stone, txt_transcendstone;
    Grid grades;

    protected override void Build() => this.With(
        // Beside the tabs, above the panel.
        Row(gap: 26).At(Align.TopRight, -20, -62).With(
            txt_stone = CurrencyPill("stone", more: OnBtnStoneShop), txt_transcendstone = CurrencyPill("stoneCw")),
        grades = Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (2, new Vector2(342, 134), new Vector2(24, 12))).Fill());

    /// <summary>Marks the weapon that stands on the left.</summary>
    public void UpdateScrollView(string hunterID, string? shown)
    {
        txt_stone.Show(UserDataMan.data.bigset.stone);
        txt_transcendstone.Show(UserDataMan.data.bigset.stoneCw);
        // Grades count from 1: a MAX_GRADE of 3 would give the shelves 1, 2 and 3.
        grades.Show(Enumerable.Range(1, WeaponGrade.MAX_GRADE), (WeaponShelf shelf, int grade) => shelf.Show(hunterID, grade, shown));
    }

    static void OnBtnStoneShop() => UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.special));
}

/// <summary>A hunter's weapons of one grade.</summary>
public sealed class WeaponShelf : Component
{
    Heading heading;
    Row slots;

    protected override void Build() => this.Also<WeaponShelf, Column>(c => (c.Gap, c.Stretch) = (6, true)).With(
        heading = Heading(""), slots = Row(gap: 7));

    public void Show(string hunter, int grade, string? shown)
    {
        var weapons = Weapon.GetWeaponsHunterWithGrade(hunter, grade);
        heading.Text = Say(WeaponGrade.Get(grade)!.nameLangID);
        heading.Colour = Theme.GradeText(grade);
        // Owned weapons over those of the grade, so two owned out of five read "2 / 5".
        heading.Note = $"{weapons.Count(UserDataMan.data.weapons.HasWeapon)} / {weapons.Count}";
        slots.Show(weapons, (Weapon_Slot slot, string weapon) => slot.Show(weapon, weapon == shown, () => Choose(weapon)));
    }

    static void Choose(string weapon)
    {
        // Weapons that are not owned have a slot as well, but pressing it changes nothing.
        if (UserDataMan.data.weapons.HasWeapon(weapon)) UI.Models.Hunters.In.SelectWeapon(weapon);
    }
}
