/*
 * Writes a weapon's name above the name of its grade, both looked up from the weapon's id, with
 * the grade in its own colour.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIHunters;

/// <summary>A weapon's name over that of its grade.</summary>
sealed class WeaponName : Component
{
    Label name, grade;
    Column lines;

    /// <summary>
    /// Goes straight to the column, so it can only be set once Build has filled lines.
    /// </summary>
    internal Align Align { set => lines.Align = value; }

    protected override void Build() => this.Fit().Also<WeaponName, Column>(c => (lines, c.Gap) = (c, 4)).With(
        name = Label("", Theme.Name).OneLine(smallest: 16), grade = Label("", Theme.Text));

    internal void Show(string weapon)
    {
        var row = Weapon.Get(weapon)!;
        (name.Text, grade.Text) = (Kit.Say(row.nameLangID), Kit.Say(WeaponGrade.Get(row.grade)!.nameLangID));
        grade.Colour = Theme.GradeText(row.grade);
    }
}
