/*
 * Runs the gallery from the command line. WorkFor turns the arguments into an action without doing
 * anything yet, and Main gives that action to Host.Run or prints the usage. Among the patterns,
 * the one with --size must stay ahead of the plain --pictures, which would match the same
 * arguments and take the size for names.
 */
using System.Globalization;
using LanternMarch.Desktop;
using Microsoft.Xna.Framework;

namespace LanternMarch.Gallery;

static class Program
{
    const string Usage = """
        Without arguments it opens a window, where the left and right keys turn the pages.
          --pictures DIR [--size 1920x1080] [NAME ...]      saves all pages as pictures, or those whose names begin so
          --page NAME FILE SECONDS                          saves one page as it stands after so long
          --film DIR KIND SPEED FROM TO EVERY [HUNTER ...]  saves a fight as a row of pictures; a kind is usual, boss, king or full
        """;

    /// <summary>
    /// Returns what Host.Run returns, or 2 if no pattern fits. Numbers are read inside the action,
    /// so one that can't be parsed throws there and doesn't lead to the usage text.
    /// </summary>
    static int Main(string[] args)
    {
        if (WorkFor(args) is { } work) return Host.Run(work);
        Console.Error.WriteLine(Usage);
        return 2;
    }

    /// <summary>Null for arguments that it doesn't know.</summary>
    static Action? WorkFor(string[] args) => args switch
    {
        [] => () => Host.Play(Showcase.Open),
        ["--pictures", var folder, "--size", var size, .. var names] when ReadSize(size) is { } window =>
            () => new Album(folder, window, names).Save(),
        ["--pictures", var folder, .. var names] => () => new Album(folder, Album.UsualWindow, names).Save(),
        ["--page", var name, var file, var seconds] => () => Showcase.Save(name, file, Number(seconds)),
        ["--film", var folder, var kind, var speed, var from, var to, var every, .. var hunters] =>
            () => Film.Save(folder, kind, Number(speed), Number(from), Number(to), Number(every), hunters),
        _ => null,
    };

    /// <summary>From "1920x1080".</summary>
    static Point? ReadSize(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y) ? new(x, y) : null;

    /// <summary>
    /// The invariant culture reads 0.5 alike on each machine. Where the comma marks decimals, the
    /// point could be taken for a group sign and give 5.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
