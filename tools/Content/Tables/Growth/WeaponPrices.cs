using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>What it costs to raise weapons and to transcend them.</summary>
static class WeaponPrices
{
    const int HighestLevel = Balance.WeaponLevels + Balance.WeaponTranscends * Balance.WeaponLevelsPerTranscend;

    public static void Fill(TableBook book)
    {
        for (var level = 1; level <= HighestLevel; level++)
            book.Get<WeaponUpgrade.DataSet>().data.Add(level, [
                .. Balance.LevelsPerCopy.Select(levels => 1 + (level - 1) / levels),
                .. Balance.FirstStones.Select(stones => (int)(stones * (1 + Balance.StonesPerLevel * (level - 1)))),
            ]);

        // The price is looked up before the last transcending is known to be the last, so there is one more.
        const int second = Balance.SecondTranscendFactor;
        book.Get<WeaponCwCost.DataSet>().data =
        [
            .. Balance.StarStones.Zip(Balance.TranscendJewels, (stones, jewels) => new WeaponCwCost.Data
            {
                stoneCw = [stones, stones * second, stones * second],
                jewel = [jewels, jewels * second, jewels * second],
            }),
        ];
    }
}
