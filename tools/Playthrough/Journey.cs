using System.Diagnostics;

namespace LanternMarch.Playthrough;

/// <summary>What a machine wants to know of it. Minutes are null for what was not reached.</summary>
sealed record Figures(
    int stage, int best_stage, int rebirths, double? minutes_to_stage_30, double? minutes_to_first_rebirth, double times_real_time,
    long bytes_per_frame, int errors);

static class Journey
{
    /// <summary>From the first start on, for so many hours of play, with an absence after each if told.</summary>
    internal static Figures Play(double hours, double away, int seed, double lanternWorth, TextWriter diaryPages, bool withNotes)
    {
        using var game = new LongGame(seed);
        var (player, diary) = (new Player(game, lanternWorth), new Diary(game, diaryPages, withNotes));
        var (watch, bytes) = (Stopwatch.StartNew(), GC.GetAllocatedBytesForCurrentThread());
        game.Begin();
        for (var second = 1; second <= hours * 3600; second++)
        {
            game.Play(1);
            player.Look();
            diary.Look();
            if (second % 3600 == 0 && away > 0) game.Leave(away);
        }
        return diary.Sum(watch.Elapsed.TotalSeconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }
}
