namespace LanternMarch;

/// <summary>One fighter's weapons and what they add to his own stats. Without an equipped one, none counts.</summary>
public sealed class WeaponHandler
{
    readonly Dictionary<string, GD.Weapon> weapons = [];
    readonly DicStat _stats = new();
    bool isDirty = true;

    public string? equipWeapon { get; private set; }

    public DicStat stats
    {
        get
        {
            if (isDirty) Calculate();
            return _stats;
        }
    }

    public void SetWeapons(IEnumerable<GD.Weapon> list)
    {
        weapons.Clear();
        foreach (var weapon in list) weapons.Add(weapon.id, weapon);
        isDirty = true;
    }

    public void Equip(string? id)
    {
        if (string.IsNullOrEmpty(id))
            LogEx.E(Log.to, "아이디가없는 무기를 착용했다고?");
        else if (!weapons.ContainsKey(id))
            LogEx.E(Log.to, "무기를 가지고 있지 않은데 무기를 착용하려고함 {0}", id);
        else if (id != equipWeapon)
            (equipWeapon, isDirty) = (id, true);
    }

    /// <summary>Takes over the levels of a weapon, or a weapon that is new. Gives the one that was there.</summary>
    public GD.Weapon? ChangeWeapon(GD.Weapon sor)
    {
        isDirty = true;
        if (weapons.TryGetValue(sor.id, out var known))
            (known.lv, known.cw) = (sor.lv, sor.cw);
        else
            weapons.Add(sor.id, new(sor.id, sor.lv, sor.cw));
        return known;
    }

    /// <summary>A new weapon of the first level; null for one that is there already.</summary>
    public GD.Weapon? AddWeapon(string id)
    {
        var weapon = new GD.Weapon(id);
        if (!weapons.TryAdd(id, weapon)) return null;
        SetDirty();
        return weapon;
    }

    /// <summary>To be called after changing a weapon that <see cref="AddWeapon"/> or <see cref="ChangeWeapon"/> returned.</summary>
    public void SetDirty() => isDirty = true;

    void Calculate()
    {
        _stats.Clear();
        if (equipWeapon != null && weapons.ContainsKey(equipWeapon))
            WeaponStatCalc.CalcOptions(_stats, weapons.Values, equipWeapon);
        isDirty = false;
    }
}
