/*
 * Fills three tables by level from the price and catch sequences in Balance, each cut off at
 * SoulLevels.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>What the lantern brings, and what levels cost in souls.</summary>
static class SoulTables
{
    public static void Fill(TableBook book)
    {
        var hunters = book.Get<SoulLvUpCost.DataSet>();
        // Index counts from 0 and levels from 1, hence i + 1 for both the key and the level.
        foreach (var (i, price) in Balance.HunterPrice.Take(Balance.SoulLevels).Index())
            hunters.data.Add(i + 1, new() { level = i + 1, Cost = price });
        // Set from the constant, not from the rows added, so HunterPrice has to yield at least
        // SoulLevels prices.
        hunters.MaxLv = Balance.SoulLevels;

        foreach (var (i, price) in Balance.BringerPrice.Take(Balance.SoulLevels).Index())
            book.Get<BringerLvUpCost.DataSet>().data.Add(i + 1, new() { level = i + 1, Cost = price });

        // Only the catch grows with the level; the delay is the same in each row.
        foreach (var (i, souls) in Balance.BringerCatch.Take(Balance.SoulLevels).Index())
            book.Get<BringerSoul.DataSet>().data.Add(i + 1, new() { level = i + 1, output = souls, delay = Balance.BringerDelay });
    }
}
