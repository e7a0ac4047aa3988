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
        catch (Exception e) when (e is InvalidDataException or InvalidOperationException)
        {
            // The form that the build shows as an error of its own.
            Console.Error.WriteLine($"content : error : {e.Message}");
            return 1;
        }
    }

    static int Run(string[] args)
    {
        switch (args)
        {
            case ["build", "--sources", var sources, "--out", var @out]:
                Typeface.Build(@out);
                PictureBuilder.Build(sources, @out);
                SkeletonBuilder.Build(sources, @out);
                TableBuilder.Build(@out);
                SoundBuilder.Build(@out);
                return 0;
            case ["tables", "--out", var @out]:
                TableBuilder.Build(@out);
                return 0;
            case ["sound", "--out", var @out]:
                SoundBuilder.Build(@out);
                SoundReport.Print(@out);
                return 0;
            case ["pictures", "--show", var folder, "--out", var @out]:
                PictureShow.Save(@out, folder);
                return 0;
            case ["skeletons", "--strips", var folder, "--sources", var sources, "--out", var @out, .. var figures]:
                Typeface.Build(@out);
                Strips.Save(sources, @out, folder, figures);
                return 0;
            default:
                Console.Error.WriteLine("""
                    build --sources DIR --out DIR     makes what changed
                    tables --out DIR                  writes only the tables
                    sound --out DIR                   makes the sounds if they changed, and measures them
                    pictures --show DIR --out DIR     saves the built pages and atlases as PNG files
                    skeletons --strips DIR --sources DIR --out DIR [FIGURE or FIGURE/ANIMATION ...]
                                                      draws animations as rows of eight frames
                    """);
                return 2;
        }
    }
}
