namespace LanternMarch.Tables;

/// <summary>What a hunter's next level costs in souls.</summary>
public sealed class SoulLvUpCost : TableBase<SoulLvUpCost, SoulLvUpCost.DataSet>
{
    public sealed class DataSet : DataBase
    {
        /// <summary>By the level now.</summary>
        public Dictionary<int, Data> data = [];

        /// <summary>The highest level in the table.</summary>
        public int MaxLv;
    }

    public sealed class Data
    {
        public int level;
        public BigNum Cost;
    }

    public static Data? Get(int level) => Find(Db.data, level);
    public static BigNum GetLvUpCost(int soulLv) => Get(soulLv)?.Cost ?? BigNum.zero;
    public static int GetMaxLv() => Db.MaxLv;
}
