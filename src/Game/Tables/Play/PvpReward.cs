namespace LanternMarch.Tables;

/// <summary>What each league pays for a place in the ranking.</summary>
public sealed class PvpReward : TableBase<PvpReward, PvpReward.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data[]> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        [RowOf(TableKind.PvpLeagueInfo)] public string league = "";

        /// <summary>The places as lists show them.</summary>
        public string rankingInfo = "";

        /// <summary>The best and the worst place of the band.</summary>
        public int rankMin, rankMax;

        public int teamCoin, jewel;
        [RowOf(TableKind.ItemBox, Optional = true)] public string itemBox_1 = "", itemBox_2 = "";
        public int boxCnt_1, boxCnt_2;
    }

    public static Data[]? Get(string league) => Find(Db.data, league);

    public static Data? Get(string league, int ranking) =>
        Array.Find(Get(league) ?? [], band => band.rankMin <= ranking && ranking <= band.rankMax);

    /// <summary>Puts a place's reward into the bag; for a place without one, nothing.</summary>
    public static void MakeUnpackedBox(RewardBox unpacked, string league, int ranking)
    {
        if (Get(league, ranking) is not { } band)
        {
            LogEx.E(Log.Table, "No reward for place {0} of league {1}", ranking, league);
            return;
        }
        unpacked.AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.teamCoin), band.teamCoin);
        unpacked.AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), band.jewel);
        if (band.boxCnt_1 > 0) unpacked.AddItem(RewardBox.Kind.box, band.itemBox_1, band.boxCnt_1);
        if (band.boxCnt_2 > 0) unpacked.AddItem(RewardBox.Kind.box, band.itemBox_2, band.boxCnt_2);
    }
}
