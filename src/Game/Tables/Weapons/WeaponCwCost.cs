namespace LanternMarch.Tables;

/// <summary>What it costs to transcend a weapon.</summary>
public sealed class WeaponCwCost : TableBase<WeaponCwCost, WeaponCwCost.DataSet>
{
    public const int CW_MAX = Constant.RULES.MAX_WEAPON_CW;

    public sealed class DataSet : DataBase
    {
        /// <summary>By grade, from the first.</summary>
        public Data[] data = [];
    }

    /// <summary>Both by how often the weapon was transcended before.</summary>
    public sealed class Data
    {
        public BigNum[] stoneCw = [];
        public int[] jewel = [];
    }

    public static Data? Get(int grade) => FindAt(Db.data, grade - 1, "No data for grade : {0}", grade);

    public static BigNum GetCwStoneCost(int grade, int cwLv) => Get(grade) is { } row ? Price(row.stoneCw, cwLv) : BigNum.zero;
    public static int GetJewelCost(int grade, int cwLv) => Get(grade) is { } row ? Price(row.jewel, cwLv) : 0;

    public static int GetNextCwLv(int cwLv) => Math.Min(cwLv + 1, CW_MAX);

    static T Price<T>(T[] prices, int cwLv) where T : struct => FindAt(prices, cwLv, "No cost for transcend level : {0}", cwLv);
}
