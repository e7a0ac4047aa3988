namespace LanternMarch.Tables;

/// <summary>
/// Which boxes new stages bring: one on every stage that is a multiple of the first band's start and, in the hard hell,
/// one more on those that end in 5.
/// </summary>
public sealed class ItemBoxDrop : TableBase<ItemBoxDrop, ItemBoxDrop.DataSet>
{
    const char StageDrop = 's', BonusDrop = 'b';

    public sealed class DataSet : DataBase
    {
        /// <summary>The bands of stages, ascending, by "normal" and "elite".</summary>
        public Dictionary<string, Data[]> data = [];

        public Data[] Get(bool isElite) => data[isElite ? "elite" : "normal"];
        public int GetDropInterval(bool isElite) => Get(isElite)[0].start;
    }

    public sealed class Data
    {
        /// <summary>The first and the last stage of the band.</summary>
        public int start, end;

        /// <summary>The weights of the hell's boxes, in their order.</summary>
        public int[] rates = [];
    }

    public static bool NeedStageDrop(int maxStage, int reachStage, bool isElite) =>
        CountStageDrops(maxStage + 1, reachStage, Db.GetDropInterval(isElite)) > 0;

    public static bool NeedBonusDrop(int maxStage, int reachStage, bool isElite) =>
        isElite && CountBonusDrops(maxStage + 1, reachStage) > 0;

    /// <summary>What the stages after maxStage bring, up to the one reached; null for nothing.</summary>
    public static string? MakeDropCode(string theme, int maxStage, int reachStage)
    {
        var isElite = Themes.IsEliteTheme(theme);
        var code = "";
        if (NeedStageDrop(maxStage, reachStage, isElite)) code += StageDrop;
        if (NeedBonusDrop(maxStage, reachStage, isElite)) code += BonusDrop;
        return code == "" ? null : code;
    }

    /// <summary>Draws the boxes of a code for the stages from stage0 to stage1.</summary>
    public static void MakeDropBox(DicInt result, string theme, int stage0, int stage1, string dropCode)
    {
        if (Themes.Get(theme) is not { } hell) return;
        foreach (var drop in dropCode)
            if (drop == StageDrop) MakeStageDrop(result, stage0, stage1, hell);
            else if (drop == BonusDrop) MakeBonusDrop(result, stage0, stage1, hell);
    }

    public static void MakeStageDrop(DicInt result, int stage0, int stage1, Themes.Data themeData)
    {
        var interval = Db.GetDropInterval(themeData.elite);
        foreach (var band in Db.Get(themeData.elite))
        {
            var drops = CountStageDrops(Math.Max(stage0, band.start), Math.Min(stage1, band.end), interval);
            AddBoxRandom(result, themeData.boxIds, band.rates, drops);
        }
    }

    public static void MakeBonusDrop(DicInt result, int stage0, int stage1, Themes.Data themeData)
    {
        if (themeData.elite)
            AddBoxRandom(result, Rules.Db.data.eliteBonusItem, Rules.Db.data.eliteBonusItemRates, CountBonusDrops(stage0, stage1));
    }

    /// <summary>Narrows the range to the first and the last multiple of the interval in it. False if it holds none.</summary>
    public static bool AdjustStage(ref int stage0, ref int stage1, int interval)
    {
        stage0 = (stage0 + interval - 1) / interval * interval;
        stage1 -= stage1 % interval;
        return stage0 <= stage1;
    }

    /// <summary>The nearest stage that ends in 5, from the given one on.</summary>
    public static int CalcNextBonusStage5(int stage) => (stage + 4) / 10 * 10 + 5;

    /// <summary>The nearest stage that ends in 5, from the given one back.</summary>
    public static int CalcPrevBonusStage5(int stage) => (stage + 5) / 10 * 10 - 5;

    static int CountStageDrops(int stage0, int stage1, int interval) =>
        AdjustStage(ref stage0, ref stage1, interval) ? (stage1 - stage0) / interval + 1 : 0;

    static int CountBonusDrops(int stage0, int stage1) => (CalcPrevBonusStage5(stage1) - CalcNextBonusStage5(stage0)) / 10 + 1;

    static void AddBoxRandom(DicInt result, string[] ids, int[] weights, int addCount)
    {
        for (; addCount > 0; addCount--)
            if (Rands.WeightedRandomItem(ids, weights) is { } id) result.AddVal(id, 1);
    }
}
