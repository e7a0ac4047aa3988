using System.Numerics;
using LanternMarch.Engine;

namespace LanternMarch.Desktop;

/// <summary>What the game learns of the machine: the one place that reads the real clock.</summary>
static class Machine
{
    public static SystemLanguage Language => Sdl.Language == "ko" ? SystemLanguage.Korean : SystemLanguage.English;

    /// <summary>Where the player's files lie.</summary>
    public static string Folder => Path.Combine(LocalData, "LanternMarch");

    // Named also where it doesn't exist yet.
    static string LocalData =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>
    /// Called before a frame of so many seconds. Ahead is how far the world's clock runs before the real one, as it does when several
    /// frames are played for each picture.
    /// </summary>
    public static void Tell(World world, Vector2 windowSize, float frame, double ahead)
    {
        // The frame itself moves the clock on.
        world.Clock.UtcNow = DateTime.UtcNow.AddSeconds(ahead - frame);
        world.Clock.Zone = TimeZoneInfo.Local;
        Screen.Size = windowSize;
    }
}
