namespace LanternMarch.UserData;

/// <summary>The weapons that the player owns.</summary>
public partial class Weapons : DicTUD<Weapons.Data>
{
    public sealed class Data
    {
        /// <summary>Owned copies. The next levels use them up.</summary>
        public int count;

        // The level, and how often it was transcended; null as long as they were never raised.
        public int? lv, cw;

        public void Init() => (count, lv, cw) = (0, null, null);

        public int GetLv() => lv ?? 1;
        public int GetCw() => cw ?? 0;
        public int AddLv(int count) => (lv = GetLv() + count).Value;
        public int AddCw() => (cw = GetCw() + 1).Value;
    }

    public bool HasWeapon(string weapon) => ContainsKey(weapon);

    /// <summary>Null for a weapon that is not owned.</summary>
    public Data? GetWeapon(string weapon) => Get(weapon);

    public int GetWeaponLv(string weaponId, int defaultVal) => GetWeapon(weaponId)?.GetLv() ?? defaultVal;
    public int GetWeaponCwLv(string weaponId, int defaultVal) => GetWeapon(weaponId)?.GetCw() ?? defaultVal;
    public int GetWeaponCount(string weaponId, int defaultVal) => GetWeapon(weaponId)?.count ?? defaultVal;

    public void AddWeapon(string weaponId, int count) => GetAdd(weaponId, _ => new Data()).count += count;

    /// <summary>Gives the id of the hunter's first weapon; empty for one who doesn't fight.</summary>
    public string AddInitWeapon(string hunterId)
    {
        var weapon = GetInitWeapon(hunterId);
        if (weapon != "")
            AddWeapon(weapon, 1);
        return weapon;
    }

    /// <summary>One level more, for as many copies as the table asks. The caller has checked that the player has them.</summary>
    public void WeaponUpgrade(string weaponId)
    {
        if (GetWeapon(weaponId) is { } weapon)
            WeaponUpgrade(weaponId, 1, Tables.WeaponUpgrade.GetRequireCount(weapon.GetLv(), ExtractGrade(weaponId)));
    }

    /// <summary>Several levels at once, for so many copies.</summary>
    public void WeaponUpgrade(string weaponId, int upCnt, int cost)
    {
        if (GetWeapon(weaponId) is not { } weapon)
            return;
        weapon.count -= cost;
        weapon.AddLv(upCnt);
    }

    public void WeaponTranscend(string weaponId) => GetWeapon(weaponId)?.AddCw();

    /// <summary>Leaves out weapons that are not owned.</summary>
    public List<GD.Weapon> ExportWeapons(IEnumerable<string> weaponIds) =>
        [.. weaponIds.Where(HasWeapon).Select(id => new GD.Weapon(id, this[id]))];

    public List<GD.Weapon> ExportAllWeapons() => ExportWeapons(Keys);
    public List<GD.Weapon> ExportWeaponsOf(string hunterId) => ExportWeapons(Keys.Where(id => ExtractHunter(id) == hunterId));

    public override void Copy(IUserData data)
    {
        Clear();
        foreach (var (id, weapon) in (Weapons)data)
            Add(id, new() { count = weapon.count, lv = weapon.lv, cw = weapon.cw });
    }

    public override void SetStartData()
    {
        foreach (var id in Hunters.CollectInitHunters(combatOnly: true))
            AddInitWeapon(id);
    }
}
