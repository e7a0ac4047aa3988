using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>
/// What it costs to double the reward for an absence. A band begins a second after the one before it ends, so every absence lies in exactly
/// one.
/// </summary>
static class OfflineModeTable
{
    public static void Fill(TableBook book)
    {
        var from = Balance.ShortestAbsence;
        book.Get<OfflineMode.DataSet>().data = [.. Balance.AbsenceBands.Select(band =>
        {
            var row = new OfflineMode.Data { min = from, max = band.Minutes * 60, cost = band.Jewels };
            from = row.max + 1;
            return row;
        })];
    }
}
