using LanternMarch.UserData;

namespace LanternMarch.Tables;

/// <summary>The game's tuning values, as one record.</summary>
public sealed partial class Rules : TableBase<Rules, Rules.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Data data = new();
    }

    public static int GetWeaponMaxLv(int cwLv) => Db.data.maxItemLv + cwLv * Db.data.expendItemLvPerCW;

    public static int GetAltarLvUpCostHellCoin(int curLv) => Grow(Db.data.altarLvUpCostHellCoins, curLv);
    public static int GetAltarLvUpCostSacrifices(int curLv) => Grow(Db.data.altarLvUpCostSacrifices, curLv);

    /// <summary>How many purchases of a speed boost may wait to be used.</summary>
    public static int GetMaxStackSpeed(TAssetKind kind) => kind switch
    {
        TAssetKind.spd2x => Db.data.maxStackSpdx2,
        TAssetKind.spd3x => Db.data.maxStackSpdx3,
        _ => 1,
    };

    /// <summary>The payback thresholds that a number of points has reached.</summary>
    public static List<int> GetPaybackAchievePoints(long curPoint) => [.. Db.data.giftPaybackAmount.Where(amount => amount <= curPoint)];

    /// <summary>The payback threshold to reach next, 0 after the last one.</summary>
    public static int GetNextPaybackPoint(long curPoint) => Db.data.giftPaybackAmount.FirstOrDefault(amount => amount > curPoint);

    static int Grow(int[] startAndStep, int level) => startAndStep[0] + level * startAndStep[1];
}
