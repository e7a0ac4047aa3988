using System.Diagnostics;

namespace LanternMarch.Desktop;

/// <summary>Holds the game to sixty pictures a second where the screen doesn't.</summary>
sealed class FrameRate
{
    // A little early, so that a screen of sixty pictures a second is never kept waiting.
    static readonly TimeSpan step = TimeSpan.FromSeconds(1 / 61.0);
    static readonly TimeSpan longest = TimeSpan.FromSeconds(0.25);

    readonly Stopwatch clock = Stopwatch.StartNew();
    TimeSpan due, last;

    /// <summary>Waits for the next frame's time and returns the seconds since the last one.</summary>
    public float NextFrame()
    {
        due += step;
        var early = due - clock.Elapsed;
        if (early > TimeSpan.Zero) Thread.Sleep(early);
        else if (early < -step) due = clock.Elapsed;
        var now = clock.Elapsed;
        var passed = now - last;
        last = now;
        // After a standstill (a moved window, a sleeping machine) the game goes on where it stood.
        return (float)(passed > longest ? step : passed).TotalSeconds;
    }
}
