using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>The world in which functions run. It has dice of its own, or a purchase would change the fight.</summary>
sealed class Backstage
{
    readonly List<LogRecord> said = [];
    readonly World world;

    /// <summary>Made while the game runs, which keeps its thread.</summary>
    internal Backstage(int seed)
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
