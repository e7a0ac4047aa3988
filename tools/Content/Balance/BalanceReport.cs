namespace LanternMarch.Content;

static class BalanceReport
{
    public static void Print(TableBook book)
    {
        var player = new Player(book);
        var next = 0.0;
        while (player.Seconds < 6 * 3600)
        {
            player.PlayStage();
            if (player.Seconds < next) continue;
            Console.WriteLine($"{player.Seconds / 60,7:0.0} {player.Stage,5} {player.BestStage,5} lantern {player.Lantern,4} {string.Join(" ", player.Levels.Select(l => l.Value)),-20} {player.LastFight,6:0.0}s  first {player.FirstPurchase}");
            next = player.Seconds < 600 ? player.Seconds + 60 : player.Seconds * 1.15;
        }
    }
}
