/*
 * Turns the command line into a game, a style of play and a length, and lets Journey.Play run
 * them. Arguments are read first, and one that can't be understood ends the program before a game
 * is made. The exit code is 2 for wrong arguments, 1 if the figures count errors and 0 otherwise.
 */
using System.Globalization;
using System.Text.Json;

namespace LanternMarch.Playthrough;

static class Program
{
    const string Usage = """
        Plays the game from the first start, without a window and as fast as it goes.
            --hours N      how long, 2 if not told
            --away N       leaves the game for so many hours after each hour of play
            --busy         looks up only now and then, and not at night
            --seed N       for the game's dice
            --duels N      after each rebirth, a letter with so many tickets for duels
            --lantern N    what the player gives for a level of the lantern, in levels of the weakest hunter; 2 if not told
            --folder PATH  keeps the saved game there, up to this very hour: the game goes on with it when started with the same words
            --notes        tells also of the guide's steps, the first defeat and old records
            --json         closes with a line of figures for machines
        """;

    static int Main(string[] args)
    {
        // The keys are also the list of options that take a number. The defaults are told again in
        // Usage, so change both together.
        var numbers = new Dictionary<string, double> { ["--hours"] = 2, ["--away"] = 0, ["--seed"] = 1, ["--lantern"] = 2, ["--duels"] = 0 };
        var flags = new HashSet<string>();
        string? folder = null;
        // An option with a value moves i onto that value, and the loop then steps past it. When an
        // option is repeated, the last value wins.
        for (var i = 0; i < args.Length; i++)
            if (args[i] is "--busy" or "--notes" or "--json") flags.Add(args[i]);
            else if (args[i] == "--folder" && i + 1 < args.Length) folder = args[++i];
            else if (numbers.ContainsKey(args[i]) && double.TryParse(args.ElementAtOrDefault(i + 1), CultureInfo.InvariantCulture, out var n))
                numbers[args[i++]] = n;
            else
            {
                // A missing or unreadable number ends here too, as does --folder without a path.
                Console.Error.WriteLine(Usage);
                return 2;
            }

        var (hours, away, seed) = (numbers["--hours"], numbers["--away"], (int)numbers["--seed"]);
        // With a folder the clock starts so far back that play and absences end about now: 2 hours
        // with 3 away after each start 2 * (1 + 3) = 8 hours ago.
        using var game = folder == null ? new LongGame(seed) : new LongGame(seed, folder, DateTime.UtcNow.AddHours(-hours * (1 + away)));
        var style = new PlayStyle(numbers["--lantern"], (int)numbers["--duels"], flags.Contains("--busy"));
        var figures = Journey.Play(game, hours, away, style, Console.Out, withNotes: flags.Contains("--notes"));
        if (flags.Contains("--json")) Console.WriteLine(JsonSerializer.Serialize(figures));
        return figures.errors == 0 ? 0 : 1;
    }
}
