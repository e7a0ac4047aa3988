using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>The world in which functions run. It has dice of its own, or a purchase would change the fight.</summary>
sealed class Backstage
{
    readonly List<LogRecord> said = [];
    readonly World world;

    internal Backstage(int seed)
    {
        World? made = null;
        // A new world takes over its thread, so it is made on one that ends.
        var thread = new Thread(() => made = new World(seed));
        thread.Start();
        thread.Join();
        world = made!;
        world.Journal.WrittenAnywhere += said.Add;
    }

    /// <summary>Runs a call at a time, in milliseconds since 1970, and in the player's time zone. What it logs stands in the game's log.</summary>
    internal T Do<T>(long now, Func<T> call)
    {
        var game = World.Current;
        (world.Clock.UtcNow, world.Clock.Zone) = (ConvertJsTime.ToDateTime(now), game.Clock.Zone);
        world.Use();
        try { return call(); }
        finally
        {
            game.Use();
            foreach (var record in said) Journal.Write(record.Kind, record.Text);
            said.Clear();
        }
    }
}
