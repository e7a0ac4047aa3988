namespace LanternMarch.Tables;

/// <summary>What one duel brings, by the names of <see cref="PvpResultType"/>.</summary>
public sealed class PvpSingleReward : TableBase<PvpSingleReward, PvpSingleReward.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public int point;
        [RowOf(TableKind.ItemBox, Optional = true)] public string itemBox = "", jewelBox = "";

        /// <summary>Extra points for each win in a row after the first, and their limit.</summary>
        public int bonus, bonusMax;
    }

    public static Data? Get(string id) => Find(Db.data, id);
}
