namespace LanternMarch.Tables;

/// <summary>The souls that the bringer's lantern gathers.</summary>
public sealed class BringerSoul : TableBase<BringerSoul, BringerSoul.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<int, Data> data = [];
    }

    public sealed class Data
    {
        public int level;

        /// <summary>Souls each time.</summary>
        public BigNum output;

        /// <summary>Seconds from one time to the next, before bonuses.</summary>
        public int delay;
    }

    public static Data? Get(int level) => Find(Db.data, level);
    public static BigNum GetBringerOutputSoul(int soulLv) => Get(soulLv)?.output ?? BigNum.zero;
    public static float GetDelay(int soulLv) => Get(soulLv)?.delay ?? 0;
}
