/*
 * The total adds up all counts held, but the counts by grade or hunter look each weapon up and
 * leave out ids without a row, so they can add up to less.
 */
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>Counts the weapons in a bag.</summary>
public static class RewardBoxEx
{
    public static int GetTotalWeaponCount(this RewardBox box) => box.weapons.Values.Sum();
    public static int GetWeaponCount(this RewardBox box, int grade) => Count(box, weapon => weapon.grade == grade);
    public static int GetWeaponCount(this RewardBox box, string hunterId) => Count(box, weapon => weapon.hunter == hunterId);

    static int Count(RewardBox box, Predicate<Weapon.Data> counts) =>
        box.weapons.Where(held => Weapon.Get(held.Key) is { } weapon && counts(weapon)).Sum(held => held.Value);
}
