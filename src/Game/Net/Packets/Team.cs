namespace LanternMarch.Network.Packet;

/// <summary>Saves the line-up for a hell, duels or the dungeon.</summary>
public sealed class TeamPresetReq : ReqData
{
    /// <summary>The line-up's name.</summary>
    public string theme = "";
    public List<string> hunters = [];

    public Dictionary<string, object> MakeDic() => new() { [theme] = hunters };
}

public sealed class TeamPresetRes : ResData;

/// <summary>Never sent: <see cref="WeaponComboReq"/> reports what hunters equipped.</summary>
public sealed class WeaponEquipReq : ReqData
{
    public string hunterID = "", weaponID = "";
}

public sealed class WeaponEquipRes : ResData;

public sealed class WeaponPresetSaveReq : ReqData
{
    /// <summary>The name of a <see cref="UserData.WPresets.Kind"/>.</summary>
    public string key = "";

    /// <summary>What the player calls it. Without one, it keeps the name it has.</summary>
    public string? alias;
    public List<string> weapons = [];

    public Dictionary<string, object> MakeDic()
    {
        var preset = new Dictionary<string, object> { [nameof(weapons)] = weapons };
        if (StringTools.IsOk(alias)) preset[nameof(alias)] = alias;
        return new() { [key] = preset };
    }
}

public sealed class WeaponPresetSaveRes : ResData;

/// <summary>All changes of weapons since the last report, in their order.</summary>
public sealed class WeaponComboReq : ReqData
{
    public List<PackWeaponCombo.LvUpData>? lvUps;
    public List<PackWeaponCombo.EquipData>? equips;
}

public sealed class WeaponComboRes : ResData;

/// <summary>All that essence was spent on since the last report, in its order.</summary>
public sealed class HunterComboReq : ReqData
{
    /// <summary>Skills.</summary>
    public List<PackHunterCombo.Data>? sks;

    /// <summary>Rebirth levels, by their hunters.</summary>
    public List<PackHunterCombo.Data>? sms;
}

public sealed class HunterComboRes : ResData;

/// <summary>Gives back what a hunter's rebirth levels and skills cost.</summary>
public sealed class EssenceRefundReq : ReqData
{
    public string hunter = "";
    public BigNum sam, skill;
}

public sealed class EssenceRefundRes : ResData;

public sealed class SetNicknameReq : ReqData
{
    public string title = "";

    /// <summary>True for the first name, else null.</summary>
    public bool? free;
}

public sealed class SetNicknameRes : ResData
{
    /// <summary>0 if the team has the name now, 1 if it can't.</summary>
    public int? res;
}

public sealed class SetEmblemReq : ReqData
{
    public string emblem = "";
}

public sealed class SetEmblemRes : ResData;
