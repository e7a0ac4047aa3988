/*
 * Keeps numbers by id in a dictionary, in UpgradeData together with a total of what was spent;
 * SendPool hands out the instance that its WorldLocal holds.
 */
namespace LanternMarch.Network;

/// <summary>Counts of levels by their owners, as batches once held them. Nothing uses them any more.</summary>
public class LvMap : DicInt
{
    public LvMap()
    {
    }

    public LvMap(LvMap other) : base(other)
    {
    }

    public new int this[string id] { get => Get(id); set => Set(id, value); }

    public bool IsExist(string id) => ContainsKey(id);
    public int GetLv(string id) => Get(id);
    public int AddLv(string id, int count) => AddVal(id, count);
    public void AddLv(IReadOnlyDictionary<string, int> other) => AddVals(other);
    public void SetLv(string id, int lv) => Set(id, lv);
    public void SetLv(IReadOnlyDictionary<string, int> other) => Copy(other);
}

public sealed class UpgradeData : LvMap
{
    public BigNum spent { get; private set; }

    /// <summary>
    /// Must be called through an UpgradeData variable: through LvMap or DicInt the base's Clear
    /// runs, which leaves spent as it was.
    /// </summary>
    public new void Clear()
    {
        base.Clear();
        spent = 0;
    }

    /// <summary>
    /// The price counts once per call, whatever the count: Upgrade("a", 3, 10) passes 3 to AddLv
    /// and adds 10 to spent.
    /// </summary>
    public void Upgrade(string id, int count, BigNum price)
    {
        AddLv(id, count);
        spent += price;
    }
}

public sealed class SendPool : SingletonMonoN<SendPool>
{
    static readonly WorldLocal<UpgradeData> upgrades = new(static () => []);

    public static UpgradeData hunter => upgrades.Value;
}
