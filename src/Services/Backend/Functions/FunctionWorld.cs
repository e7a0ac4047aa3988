using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>
/// The world in which functions run. It has random numbers of its own: otherwise a purchase would change how the fight goes on.
/// </summary>
sealed class FunctionWorld
{
    readonly List<LogRecord> said = [];
    readonly World world;

    /// <summary>Called from the running game, whose world stays the current one on this thread.</summary>
    internal FunctionWorld(int seed)
    {
        var game = World.Current;
        world = new(seed);
        world.Journal.WrittenAnywhere += said.Add;
        game.Use();
    }

    /// <summary>
    /// Runs a call at a time, in milliseconds since 1970, in the player's time zone and his language. What it logs stands in the game's log.
    /// </summary>
    internal T Do<T>(long now, Func<T> call)
    {
        (world.Clock.UtcNow, world.Clock.Zone) = (ConvertJsTime.ToDateTime(now), World.Current.Clock.Zone);
        var language = Lang.activatedLanguage;
        try
        {
            return world.Do(() =>
            {
                if (Lang.activatedLanguage != language) Lang.Choose(language);
                return call();
            });
        }
        finally
        {
            foreach (var record in said) Journal.Write(record.Kind, record.Text);
            said.Clear();
        }
    }
}
