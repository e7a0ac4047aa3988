using System.Text;

namespace LanternMarch.Testing;

/// <summary>
/// A fresh game for one test. It ends with the test, which then fails if anything was logged as an error that the test
/// did not take with <see cref="TakeErrors"/>.
/// </summary>
public abstract class TestWorld : IDisposable
{
    const float Frame = 1 / 60f;

    // Records come from any thread.
    readonly Lock listening = new();
    readonly StringBuilder log = new();
    readonly List<string> errors = [];

    protected TestWorld()
    {
        World = new World(seed: 1);
        World.Clock.UtcNow = new DateTime(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);
        World.Journal.WrittenAnywhere += r =>
        {
            lock (listening)
            {
                log.AppendLine($"{r.Kind}: {r.Text}");
                if (r.Kind is RecordKind.Error or RecordKind.Exception) errors.Add(r.Text + (r.Trace == "" ? "" : "\n" + r.Trace));
            }
        };
    }

    protected World World { get; }

    /// <summary>All that the game wrote, a line each, as "Kind: text".</summary>
    protected string Log
    {
        get { lock (listening) return log.ToString(); }
    }

    /// <summary>Plays frames of a sixtieth of a second, one at least.</summary>
    protected void Play(double seconds = 0)
    {
        for (var left = Math.Max(1, (int)Math.Round(seconds / Frame)); left > 0; left--) World.Step(Frame);
    }

    /// <summary>The errors so far, which the test expected.</summary>
    protected string[] TakeErrors()
    {
        lock (listening)
        {
            var taken = errors.ToArray();
            errors.Clear();
            return taken;
        }
    }

    public virtual void Dispose()
    {
        World.Dispose();
        Assert.True(errors.Count == 0, "The game logged errors:\n" + string.Join("\n", errors));
        GC.SuppressFinalize(this);
    }
}
