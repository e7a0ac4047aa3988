/*
 * Runs the same 500 queries for a ranking's top 100 twice against an embedded backend and averages
 * the second run.
 */
using System.Diagnostics;
using LanternMarch.Network;
using LanternMarch.Services;

namespace LanternMarch.Benchmark;

/// <summary>Finds the hundred best of a weekly ranking, among all processions that the backend has invented.</summary>
static class BoardFigure
{
    const int Times = 500;

    internal static double Measure()
    {
        using var backend = EmbeddedBackend.Open(folder: null, seed: 1);
        using var game = new World(seed: 1);
        // Set before the game starts, so that its start already sees the fixed day.
        game.Clock.UtcNow = new DateTime(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);
        GameStart.Run(backend: backend.Faces);
        Find(Times);
        var start = Stopwatch.GetTimestamp();
        Find(Times);
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / Times;
    }

    static void Find(int times)
    {
        // The path needs the running season's number; reading it once per call spreads its cost
        // over 500 queries.
        var season = FirebaseDb.In.Get("ranks/stage.info").Result!.Value.GetProperty("sn").GetInt32();
        for (var i = 0; i < times; i++)
            if (FirebaseDb.In.Find($"ranks/stage.{season}/players", new() { Highest = "point", Limit = 100 }).Result.Count < 100)
                throw new InvalidOperationException("The board isn't full.");
    }
}
