using System.Numerics;
using LanternMarch.Engine;

namespace LanternMarch.Desktop;

/// <summary>Hands the machine's state to the running world: the one place that reads the real clock.</summary>
static class Machine
{
    static readonly string language = Sdl.Language ?? "en";

    /// <summary>To be told before a frame of this length.</summary>
    public static void Tell(World world, Vector2 windowSize, float frame)
    {
        // The frame itself moves the clock on.
        world.Clock.UtcNow = DateTime.UtcNow.AddSeconds(-frame);
        world.Clock.Zone = TimeZoneInfo.Local;
        Device.Language = language;
        Screen.Size = windowSize;
    }
}
