namespace LanternMarch.Tables;

/// <summary>What the bringer's next level costs in souls.</summary>
public sealed class BringerLvUpCost : TableBase<BringerLvUpCost, BringerLvUpCost.DataSet>
{
    public sealed class DataSet : DataBase
    {
        /// <summary>By the level now.</summary>
        public Dictionary<int, Data> data = [];
    }

    public sealed class Data
    {
        public int level;
        public BigNum Cost;
    }

    public static Data? Get(int level) => Find(Db.data, level);
    public static BigNum GetLvUpCost(int soulLv) => Get(soulLv)?.Cost ?? BigNum.zero;
}
