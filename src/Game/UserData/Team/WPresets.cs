/*
 * Keeps one saved weapon set per Kind, keyed by the kind's name, so renaming a member of Kind cuts
 * off the presets held under the old name.
 */
using System.Text.Json;

namespace LanternMarch.UserData;

/// <summary>The sets of weapons that the player saved.</summary>
public class WPresets : DicTUD<WPresets.Preset>
{
    public enum Kind { custom_01 = 0, custom_02 = 1, custom_03 = 2, custom_04 = 3, pvp = 4, dun = 5, Max = 6 }

    public sealed class Preset
    {
        /// <summary>What the player calls it.</summary>
        public string alias = "";

        public List<string> weapons = [];

        public string Dump() => JsonSerializer.Serialize(this, RecordJson.options);

        /// <summary>
        /// Goes by the hunter in the weapon's id; the first match in list order, or null if none
        /// fits.
        /// </summary>
        public string? FindWeaponOf(string hunterId) => weapons.Find(id => Weapons.ExtractHunter(id) == hunterId);
    }

    public bool HasPreset(Kind kind) => ContainsKey(kind.ToString());

    /// <summary>Null if none is saved.</summary>
    public Preset? GetPreset(Kind kind) => Get(kind.ToString());

    public Preset SetPreset(Kind kind, string alias, IEnumerable<string> weapons) =>
        Set(kind.ToString(), new() { alias = alias, weapons = [.. weapons] });

    public override void Copy(IUserData data)
    {
        // Clears first, so data must be another record; new lists keep the two from sharing
        // weapons.
        Clear();
        foreach (var (kind, preset) in (WPresets)data)
            Add(kind, new() { alias = preset.alias, weapons = [.. preset.weapons] });
    }
}
