/*
 * Plays a whole simulated game, second by second, and returns its figures. In each second the game
 * moves first, then the player acts, then the diary looks at the result. After each full hour the
 * records are compared, and the player may leave. Milestones and duels are printed at the end.
 */
using System.Diagnostics;

namespace LanternMarch.Playthrough;

/// <summary>The figures that --json prints. Minutes are null for what was not reached.</summary>
sealed record Figures(
    int stage, int best_stage, int rebirths, double? minutes_to_stage_30, double? minutes_to_first_rebirth, double times_real_time,
    long bytes_per_frame, int errors);

static class Journey
{
    /// <summary>Plays from the first start on, for so many hours. After each of them, the player is absent for "away" hours.</summary>
    internal static Figures Play(LongGame game, double hours, double away, PlayStyle style, TextWriter output, bool withNotes)
    {
        // The diary subscribes to Started when it is created, so it must exist before Begin raises
        // it.
        var (player, diary) = (new Player(game, style), new Diary(game, output, withNotes));
        var (watch, bytes) = (Stopwatch.StartNew(), GC.GetAllocatedBytesForCurrentThread());
        game.Begin();
        for (var second = 1; second <= hours * 3600; second++)
        {
            game.Play(1);
            player.Look();
            diary.Look();
            // With 1.5 hours, 5400 seconds are played and this is passed once, at 3600.
            if (second % 3600 != 0) continue;
            game.CompareRecords();
            if (away > 0) game.Leave(away);
        }
        diary.TellMilestones();
        Tell(player.Duels, output);
        return diary.Sum(watch.Elapsed.TotalSeconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    static void Tell(List<Duel> duels, TextWriter output)
    {
        const int ToldApart = 10;
        // Ten rebirths or more share one group, so 13 counts as 10.
        foreach (var run in duels.GroupBy(duel => Math.Min(duel.Rebirths, ToldApart)))
        {
            // Sorted, so that the ends are the shortest and the longest duel; a group has at least
            // one.
            var seconds = run.Select(duel => duel.Seconds).Order().ToArray();
            output.WriteLine($"duels after {run.Key}{(run.Key == ToldApart ? " and more" : "")} rebirths: {Count(PvpResultType.win)} won, {Count(PvpResultType.draw)} drawn, "
                + $"{Count(PvpResultType.lose)} lost; {seconds[0]:0} to {seconds[^1]:0} seconds, half of them in {seconds[seconds.Length / 2]:0}");

            int Count(PvpResultType result) => run.Count(duel => duel.Result == result);
        }
    }
}
