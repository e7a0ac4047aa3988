using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>How sharp a weapon is: its level, and how often it was transcended.</summary>
readonly record struct Sharpness(int lv, int cwLv)
{
    internal static Sharpness Of(string weapon)
    {
        var weapons = UserDataMan.data.weapons;
        return new(weapons.GetWeaponLv(weapon, 1), weapons.GetWeaponCwLv(weapon, 0));
    }
}

/// <summary>What a weapon gives in the hand, and what as soon as it is owned; perhaps also what it would give next.</summary>
sealed class WeaponEffects : Component
{
    /// <summary>The height of a line.</summary>
    internal float Height { get; set; } = 36;

    Column worn, owned;

    protected override void Build() => this.Fit().Also<WeaponEffects, Column>(c => c.Stretch = true).With(
        Heading(Say("While held", "장착하면")), worn = Part<Column>(c => c.Stretch = true).Fit(),
        Area().Height(6),
        Heading(Say("Just for owning it", "가지고만 있어도")), owned = Part<Column>(c => c.Stretch = true).Fit());

    internal void Show(Weapon.Data weapon, Sharpness now, Sharpness? next = null)
    {
        ShowStats(worn, weapon.opt_01, weapon.opt_02, weapon.opt_03, weapon.opt_04);
        ShowStats(owned, weapon.opt_own_01, weapon.opt_own_02, weapon.opt_own_03, weapon.opt_own_04);

        void ShowStats(Column table, params STAT[] stats) => table.Show(stats.Where(stat => stat != STAT.NONE), (Fact fact, STAT stat) =>
        {
            fact.Height(Height).Show(Say(Stat.Get(stat)!.nameLangID), Write(stat, now), next is { } then ? Write(stat, then) : null);
            fact.Other.Colour = Theme.Jade;
        });

        string Write(STAT stat, Sharpness at) =>
            Stat.MakeStatDataWithUnit(stat, Stat.GetHunterWeaponStat(stat, weapon.grade, at.lv, at.cwLv));
    }
}
