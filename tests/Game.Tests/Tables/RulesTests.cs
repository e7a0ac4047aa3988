/*
 * Checks the sums and thresholds of Rules on one made-up record, which Fill swaps in for the real
 * table until the base class's Dispose puts that back.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class RulesTests : TableTest
{
    [Fact]
    public void Caps_prices_and_thresholds_follow_the_record()
    {
        Fill<Rules>(new Rules.DataSet
        {
            data = new()
            {
                maxItemLv = 20, expendItemLvPerCW = 5, maxStackSpdx2 = 4, maxStackSpdx3 = 3,
                altarLvUpCostHellCoins = [10, 3], altarLvUpCostSacrifices = [2, 1],
                giftPaybackAmount = [100, 500, 1000],
            },
        });

        // The cap is maxItemLv plus expendItemLvPerCW for each step: 20 + 2 * 5 = 30.
        Assert.Equal([20, 30], new[] { Rules.GetWeaponMaxLv(0), Rules.GetWeaponMaxLv(2) });
        // The pair is a start and an increase per level: 10 + 4 * 3 = 22.
        Assert.Equal([10, 22], new[] { Rules.GetAltarLvUpCostHellCoin(0), Rules.GetAltarLvUpCostHellCoin(4) });
        Assert.Equal(6, Rules.GetAltarLvUpCostSacrifices(4));
        Assert.Equal([1, 4, 3], new[] { TAssetKind.NONE, TAssetKind.spd2x, TAssetKind.spd3x }.Select(Rules.GetMaxStackSpeed));

        Assert.Empty(Rules.GetPaybackAchievePoints(99));
        // A threshold counts as soon as it is reached exactly.
        Assert.Equal([100, 500], Rules.GetPaybackAchievePoints(500));
        Assert.Equal([100, 500, 1000], Rules.GetPaybackAchievePoints(5_000_000_000));
        // The next point lies strictly above the amount, so 500 leads to 1000, and 0 says that
        // none is left.
        Assert.Equal([100, 1000, 0, 0], new[] { 0, 500, 1000, 5_000_000_000 }.Select(Rules.GetNextPaybackPoint));
    }
}
