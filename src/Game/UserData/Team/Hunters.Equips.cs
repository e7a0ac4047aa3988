/*
 * Works on eqs, which maps a hunter's id to the one weapon carried, so equipping another replaces
 * it.
 */
using LanternMarch.Tables;

namespace LanternMarch.UserData;

public partial class Hunters
{
    public string? GetEquipWeapon(string hunterId) => eqs.Get(hunterId);

    public void SetWeaponEquip(string hunterId, string weapon_id)
    {
        if (HasHunter(hunterId))
            eqs[hunterId] = weapon_id;
    }

    /// <summary>Whether the weapon's own hunter carries it.</summary>
    public bool CheckEquipWeapon(string weaponId) => GetEquipWeapon(Weapons.ExtractHunter(weaponId)) == weaponId;

    public List<string> GetEquipList() => [.. eqs.Values];

    /// <summary>
    /// Ids that the table doesn't know are skipped; of two weapons for one hunter, the later stays.
    /// </summary>
    public void SetEquipPreset(IEnumerable<string> sets)
    {
        foreach (var weapon in sets)
            if (Weapon.Get(weapon) is { } row)
                SetWeaponEquip(row.hunter, row.weaponID);
    }

    /// <summary>
    /// True for an empty list; hunters whose weapons aren't listed don't matter.
    /// </summary>
    public bool IsMatchWeaponPresetWithEquips(IEnumerable<string> weapons) => weapons.All(CheckEquipWeapon);
}
