using System.Text.Json;
using System.Text.Json.Serialization;
using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>The player's hunters, how far each has come and what each carries.</summary>
public partial class Hunters : IUserData, IJsonOnDeserialized
{
    /// <summary>The soul levels of all owned hunters: a hunter who isn't in here is not owned.</summary>
    public readonly DicInt lvs = [];

    /// <summary>Rebirth levels; a missing one is 0.</summary>
    public readonly DicInt sams = [];

    /// <summary>The weapon that each has equipped.</summary>
    public readonly DicStr eqs = [];

    readonly HashSet<string> upgradedHunters = [];

    [JsonIgnore] public IReadOnlyCollection<string> OwnHunters => lvs.Keys;

    public List<string> MakeOwnHunterList(bool combatOnly) => [.. lvs.Keys.Where(id => !combatOnly || CanCombat(id))];

    public bool HasHunter(string id) => lvs.ContainsKey(id);

    /// <summary>False for a hunter who is owned already, and stays as he is.</summary>
    public bool AddHunter(string hunterId) => lvs.TryAddValue(hunterId, 1);

    /// <summary>Adds a hunter with the first skill and the first weapon; false for one who is owned already, and stays as he is.</summary>
    public bool AddHunterProcess(string hunterId, Skills skills, Weapons weapons)
    {
        if (!AddHunter(hunterId))
            return false;
        skills.SetInit(hunterId);
        if (weapons.AddInitWeapon(hunterId) is { Length: > 0 } weapon)
            SetWeaponEquip(hunterId, weapon);
        return true;
    }

    /// <summary>0 for a hunter who is not owned.</summary>
    public int GetSoulLv(string id) => lvs.Get(id);

    public void AddSoulLv(string hunterId, int val)
    {
        if (!HasHunter(hunterId))
            return;
        lvs.AddVal(hunterId, val);
        upgradedHunters.Add(hunterId);
    }

    public void SetSoulLv(string hunterId, int val)
    {
        if (HasHunter(hunterId))
            lvs[hunterId] = val;
    }

    public void SetHuntersLv(int lv)
    {
        foreach (var id in lvs.Keys)
            lvs[id] = lv;
    }

    /// <summary>The soul levels of those who gained some since the last call.</summary>
    public DicInt MakeUpgradedHunters()
    {
        var upgraded = new DicInt(upgradedHunters.Select(id => KeyValuePair.Create(id, GetSoulLv(id))));
        upgradedHunters.Clear();
        return upgraded;
    }

    public int GetSamsaraLv(string id) => sams.Get(id);

    /// <summary>False, and no change, past the last level that has a price.</summary>
    public bool AddSamsaraLv(string hunterId, int amount)
    {
        var lv = GetSamsaraLv(hunterId) + amount;
        if (!HasHunter(hunterId) || EssenceCost.IsMaxSamLv(lv - 1))
            return false;
        sams[hunterId] = lv;
        return true;
    }

    public void SetSamsaraLv(string hunterId, int val)
    {
        if (HasHunter(hunterId))
            sams[hunterId] = val;
    }

    /// <summary>Takes all rebirth levels back.</summary>
    public void EssenceRefund(string actorID) => sams.RemoveSafe(actorID);

    public List<GD.Actor> GetActorsDatas() => [.. lvs.Select(hunter => new GD.Actor(hunter.Key, hunter.Value, GetSamsaraLv(hunter.Key)))];

    void IJsonOnDeserialized.OnDeserialized()
    {
        foreach (var (id, lv) in lvs)
            if (!attrs.ContainsKey(id) || lv is < 1 or >= IUserData.Unreachable) throw new JsonException($"No hunter {id} has level {lv}.");
        foreach (var (id, weapon) in eqs)
            if (Weapons.ExtractHunter(weapon) != id) throw new JsonException($"The weapon {weapon} is not for {id}.");
    }

    public void Copy(IUserData data)
    {
        var other = (Hunters)data;
        lvs.Set(other.lvs);
        sams.Set(other.sams);
        eqs.Set(other.eqs);
    }

    public void Init() => SetEmptyData();

    public void SetStartData()
    {
        foreach (var id in CollectInitHunters(combatOnly: false))
        {
            AddHunter(id);
            if (Weapons.GetInitWeapon(id) is { Length: > 0 } weapon)
                SetWeaponEquip(id, weapon);
        }
    }

    public void SetEmptyData()
    {
        lvs.Clear();
        sams.Clear();
        eqs.Clear();
    }
}
