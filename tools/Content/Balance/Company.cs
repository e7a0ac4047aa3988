using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>The hunters of the model, and the bonuses of all that they learned and found.</summary>
sealed class Company(TableBook book)
{
    /// <summary>Weapons stay at the level they are found at: the model has no whetstones.</summary>
    const int WeaponLevel = 1;

    readonly Dictionary<STAT, Stat.Data> stats = book.Get<Stat.DataSet>().data;
    readonly Dictionary<string, Skill.Data> skillRows = book.Get<Skill.DataSet>().data;
    readonly Dictionary<string, Weapon.Data> weaponRows = book.Get<Weapon.DataSet>().data;
    readonly EssenceCost.Data[] essencePrices = book.Get<EssenceCost.DataSet>().data;
    readonly Dictionary<STAT, double> shared = [];

    /// <summary>By hunter, of this run.</summary>
    public Dictionary<string, int> SoulLevels { get; } = [];

    /// <summary>By hunter, the bringer left out.</summary>
    public Dictionary<string, int> RebirthLevels { get; } = [];
    public Dictionary<string, int> Skills { get; } = [];
    public HashSet<string> Weapons { get; } = [];

    public void Join(string hunter)
    {
        if (!SoulLevels.TryAdd(hunter, 1) || !Hunters.CanCombat(hunter)) return;
        RebirthLevels.Add(hunter, 0);
        Skills.Add(UserData.Skills.GetInitSkillId(hunter), 1);
        Find(UserData.Weapons.GetInitWeapon(hunter));
    }

    public void Find(string weapon)
    {
        Weapons.Add(weapon);
        CountShared();
    }

    /// <summary>What all skills and weapons together do for everyone.</summary>
    public double Shared(STAT stat) => shared.GetValueOrDefault(stat);

    /// <summary>Everything in percent or points that raises one figure of a hunter.</summary>
    public double Bonus(string hunter, STAT own, STAT team)
    {
        var sum = Shared(team);
        foreach (var (id, level) in Skills)
            if (skillRows[id] is var row && row.hunterID == hunter && row.statID == own) sum += Value(row, level);
        foreach (var id in Weapons)
            if (weaponRows[id] is var row && row.hunter == hunter && row.opt_own_01 == own) sum += Value(row, own);
        var worn = weaponRows[Weapons.Where(id => weaponRows[id].hunter == hunter).Max(StringComparer.Ordinal)!];
        return worn.opt_01 == own || worn.opt_02 == own || worn.opt_03 == own || worn.opt_04 == own ? sum + Value(worn, own) : sum;
    }

    /// <summary>The first number of an active skill; 0 as long as nobody knows it.</summary>
    public double Power(string skill)
    {
        var stat = stats[skillRows[skill].statID];
        return Skills.TryGetValue(skill, out var level) ? Grow(stat.skillStartVals, stat.skillAddVals, 1, level) : 0;
    }

    /// <summary>Spends essence on whatever is cheapest, and tells what is left.</summary>
    public double Learn(double essence)
    {
        while (Offers().MinBy(offer => offer.Price) is { Buy: not null } offer && offer.Price <= essence)
        {
            essence -= offer.Price;
            offer.Buy();
        }
        CountShared();
        return essence;
    }

    IEnumerable<(double Price, Action Buy)> Offers()
    {
        foreach (var (hunter, level) in RebirthLevels)
            if (level < essencePrices.Length) yield return (essencePrices[level].samLvUp, () => RebirthLevels[hunter]++);
        foreach (var (id, row) in skillRows)
            if (RebirthLevels.TryGetValue(row.hunterID, out var reborn) && Skills.GetValueOrDefault(id) is var level
                && reborn >= (row.grade - 1) * 5 && reborn >= level && level < essencePrices.Length)
                yield return (essencePrices[level].skillGrade[row.grade - 1], () => Skills[id] = level + 1);
    }

    void CountShared()
    {
        void Add(STAT stat, double value) => shared[stat] = Shared(stat) + value;

        shared.Clear();
        foreach (var (id, level) in Skills)
            if (skillRows[id] is { type: SKILL_TYPE.Passive } row) Add(row.statID, Value(row, level));
        foreach (var id in Weapons) Add(weaponRows[id].opt_own_01, Value(weaponRows[id], weaponRows[id].opt_own_01));
    }

    double Value(Skill.Data row, int level) => Grow(stats[row.statID].skillStartVals, stats[row.statID].skillAddVals, row.grade, level);

    double Value(Weapon.Data row, STAT stat) =>
        Grow(stats[stat].weaponStartVals, stats[stat].weaponAddVals, row.grade, WeaponLevel);

    static double Grow(float[] starts, float[] adds, int grade, int level) => starts[grade - 1] + adds[grade - 1] * (level - 1);
}
