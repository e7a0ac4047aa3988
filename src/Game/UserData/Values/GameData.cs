using LanternMarch.UserData;

namespace LanternMarch.GD;

/// <summary>A copy of one owned thing in a record, for a team to count with. Changing it leaves the record as it is.</summary>
public abstract class GameData(string id)
{
    public string id = id;
}

public sealed class Actor(string id, int lv, int samLv) : GameData(id)
{
    /// <summary>The soul level.</summary>
    public int lv = lv;

    /// <summary>The rebirth level.</summary>
    public int samLv = samLv;
}

public sealed class Weapon(string id, int lv = 1, int cw = 0) : GameData(id)
{
    public int lv = lv;

    /// <summary>How often it was transcended.</summary>
    public int cw = cw;

    public Weapon(string id, Weapons.Data data) : this(id, data.GetLv(), data.GetCw())
    {
    }
}

public sealed class Skill(string id, int lv = 1) : GameData(id)
{
    public int lv = lv;
}

public sealed class Altar(string id, int lv) : GameData(id)
{
    public int lv = lv;
}

public sealed class HellBuff(string id, int lv) : GameData(id)
{
    public int lv = lv;
}

public sealed class Emblem(string id) : GameData(id);
