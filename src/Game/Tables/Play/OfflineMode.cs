namespace LanternMarch.Tables;

/// <summary>Bands of absence: how long the player was away decides the offline reward and the price of its double.</summary>
public sealed class OfflineMode : TableBase<OfflineMode, OfflineMode.DataSet>
{
    public sealed class DataSet : DataBase
    {
        /// <summary>Ascending and without gaps.</summary>
        public Data[] data = [];
    }

    public sealed class Data
    {
        /// <summary>Seconds; both ends belong to the band.</summary>
        public int min, max;

        /// <summary>Jewels for doubling the reward.</summary>
        public int cost;
    }

    public static Data GetData(int idx) => Db.data[idx];
    public static int GetMinSec() => Db.data[0].min;
    public static int GetMaxTime() => Db.data[^1].max;

    /// <summary>The band that holds an absence; the last one for longer ones, -1 for shorter ones.</summary>
    public static int FindDataIdx(int termSec)
    {
        if (termSec > GetMaxTime()) return Db.data.Length - 1;
        var idx = Array.FindIndex(Db.data, row => row.min <= termSec && termSec <= row.max);
        if (idx < 0) LogEx.E(Log.to, "오프라인 텀 에러 {0}", termSec);
        return idx;
    }
}
