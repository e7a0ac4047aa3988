using System.Diagnostics;
using LanternMarch.Content.Checks;
using LanternMarch.Content.Sounds;

namespace LanternMarch.Content;

static class Program
{
    static int Main(string[] args)
    {
        try
        {
            return Run(args);
        }
        // In the form that the build shows as an error of its own.
        catch (Exception e) when (CauseOf(e) is InvalidDataException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            foreach (var line in CauseOf(e).Message.Split('\n')) Console.Error.WriteLine($"content : error : {line}");
            return 1;
        }
        // A list of the tables lacks somebody whom another one names, such as a new hunter, or has an id twice.
        catch (Exception e) when (CauseOf(e) is KeyNotFoundException or ArgumentException)
        {
            var place = new StackTrace(CauseOf(e), fNeedFileInfo: true).GetFrames().First(frame => frame.GetFileName() != null);
            Console.Error.WriteLine($"{place.GetFileName()}({place.GetFileLineNumber()}): error : {CauseOf(e).Message}");
            return 1;
        }
    }

    /// <summary>Pictures and sounds are made side by side, which wraps whatever went wrong.</summary>
    static Exception CauseOf(Exception e) => e is AggregateException { InnerException: { } cause } ? cause : e;

    static int Run(string[] args)
    {
        switch (args)
        {
            case ["build", "--sources", var sources, "--out", var @out]:
                using (WaitForTurn(@out)) Build(sources, @out);
                return 0;
            case ["check"]:
                return Check(TableBuilder.Fill(), ContentFolder.Nearest.Path).Count > 0 ? 1 : 0;
            case ["tables", "--out", var @out]:
                TableBuilder.Build(@out);
                return 0;
            case ["prices", .. var rest]:
                PriceList.Print(TableBuilder.Fill(), everyLevel: rest is ["every-level"]);
                return 0;
            case ["sound", "--out", var @out]:
                SoundBuilder.Build(@out);
                SoundReport.Print(@out);
                return 0;
            case ["sound", "--show", var folder, "--out", var @out]:
                SoundShow.Save(@out, folder);
                return 0;
            case ["pictures", "--show", var folder, "--out", var @out]:
                PictureShow.Save(@out, folder);
                return 0;
            case ["skeletons", "--strips", var folder, "--sources", var sources, "--out", var @out, .. var figures]:
                Typeface.Build(@out);
                Strips.Save(sources, @out, folder, figures);
                return 0;
            case ["silhouettes", var file, "--sources", var sources, "--out", var @out]:
                Typeface.Build(@out);
                Silhouettes.Save(sources, @out, file);
                return 0;
            default:
                Console.Error.WriteLine("""
                    build --sources DIR --out DIR     makes what changed
                    check                             looks for faults in the tables; the pictures must have been built
                    tables --out DIR                  writes only the tables
                    prices [every-level]              lists what growing costs
                    sound --out DIR                   makes the sounds if they changed, and measures them
                    sound --show DIR --out DIR        saves the built sounds as WAV files
                    pictures --show DIR --out DIR     saves the built pages and atlases as PNG files
                    skeletons --strips DIR --sources DIR --out DIR [FIGURE or FIGURE/ANIMATION ...]
                                                      draws animations as rows of eight frames
                    silhouettes FILE --sources DIR --out DIR
                                                      draws the frames of all blows in black
                    """);
                return 2;
        }
    }

    static void Build(string sources, string @out)
    {
        Typeface.Build(@out);
        PictureBuilder.Build(sources, @out);
        IconBuilder.Build(sources, @out);
        SkeletonBuilder.Build(sources, @out);
        SoundBuilder.Build(@out);
        SettingsBuilder.Build(sources, @out);
        if (Check(TableBuilder.Build(@out), @out) is { Count: > 0 } faults) throw new InvalidDataException(string.Join('\n', faults));
    }

    /// <summary>Two builds at once would write the same files. The second waits, and finds all made then.</summary>
    static FileStream WaitForTurn(string @out)
    {
        var path = Directory.CreateDirectory(@out).FullName + ".lock";
        while (true)
        {
            try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
            catch (IOException) when (File.Exists(path)) { Thread.Sleep(100); }
        }
    }

    static List<Fault> Check(TableBook book, string built)
    {
        var tables = new WrittenTables(book);
        var faults = ContentCheck.Run(tables, DrawnPictures.Read(Path.Combine(built, "pictures")));
        Console.WriteLine(ContentCheck.Tell(tables, faults));
        return faults;
    }
}
