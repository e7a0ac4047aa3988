/*
 * Lets a modelled player play stage after stage until eight hours of game time have passed, and
 * prints his state whenever the next row is due. Player keeps the clock and all progress; the loop
 * here only decides when to print and when to send him into a rebirth.
 */
using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>A new player's way, as a table: what he sees minute by minute at first, and ever more rarely after.</summary>
static class FirstHours
{
    const double Hours = 8;

    public static void Print(TableBook book)
    {
        var player = new Player(book);
        Console.WriteLine(" minutes  stage  record  fight  souls/s  lantern  hunters");
        for (var due = 0.0; player.Seconds < Hours * 3600;)
        {
            player.PlayStage();
            if (player.IsStuck)
            {
                // The row must come before the rebirth, which sets stage and hunter levels back to
                // 1.
                Print(player);
                player.BeReborn();
                Console.WriteLine($"          reborn for {player.EssenceGained:N0} essence; rebirth levels "
                    + string.Join(' ', player.Company.RebirthLevels.Values));
                due = player.Seconds + 300;
            }
            if (player.Seconds < due) continue;
            Print(player);
            // The gap is a minute up to 400 s, then 15 % of the time played: 540 s after the first
            // hour.
            due = player.Seconds + Math.Max(60, player.Seconds * 0.15);
        }
        Console.WriteLine($"\nFirst level after {player.FirstPurchase:0} s. A rebirth is possible from minute "
            + $"{player.RebirthPossible / 60:0}.");
    }

    static void Print(Player player)
    {
        var levels = player.Company.SoulLevels;
        Console.WriteLine($"{player.Seconds / 60,8:0.0} {player.Stage,6} {player.Record,7} {player.LastFight,4:0} s "
            + $"{new BigNum(player.SoulsPerSecond),8} {levels[bringer],8}  "
            + string.Join(' ', levels.Where(hunter => hunter.Key != bringer).Select(hunter => hunter.Value)));
    }
}
