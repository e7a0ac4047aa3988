/*
 * Plays a model player through ten hours of its own clock and prints its progress.
 */
namespace LanternMarch.Content;

static class BalanceReport
{
    public static void Print(TableBook book)
    {
        var player = new Player(book);
        var next = 0.0;
        while (player.Seconds < 10 * 3600)
        {
            player.PlayStage();
            // Printed before the rebirth, so the line shows the run that ends.
            if (player.IsStuck) { Print(player); player.BeReborn(); next = player.Seconds+300; Console.WriteLine("reborn " + string.Join(" ", player.Company.RebirthLevels.Values)); }
            if (player.Seconds < next) continue;
            Print(player);
            // A line each minute at first; from 600 seconds on the gap is 15%, so 1,000 leads to
            // 1,150.
            next = player.Seconds < 600 ? player.Seconds + 60 : player.Seconds * 1.15;
        }
    }
    static void Print(Player player) => Console.WriteLine($"{player.Seconds / 60,7:0.0} {player.Stage,5} {player.BestStage,5} {string.Join(" ", player.Company.SoulLevels.Values),-20} {player.LastFight,6:0.0}s  first {player.FirstPurchase} w{player.Company.Weapons.Count} s{player.Company.Skills.Count}");
}
