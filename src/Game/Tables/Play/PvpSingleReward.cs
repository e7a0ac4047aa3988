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

        /// <summary>More points for each win in a row after the first, and the most of them.</summary>
        public int bonus, bonusMax;
    }

    public static Data? Get(string id) => Find(Db.data, id);
}
