using System.ComponentModel;
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;
using SkiaSharp;

namespace LanternMarch.Content;

/// <summary>Nanum Gothic, the one thing drawn by others. It comes as an npm package and is fetched once.</summary>
static class Typeface
{
    const string Package = "@expo-google-fonts/nanum-gothic@0.4.0";

    /// <summary>npm begins with what went wrong. Where in its own code comes after that.</summary>
    const int LinesOfReason = 4;

    public static void Build(string @out)
    {
        var fonts = Path.Combine(@out, "fonts");
        if (File.Exists(Path.Combine(fonts, "LICENSE_FONT")))
            return;
        var cache = Directory.CreateDirectory(@out + ".cache/fonts").FullName;
        if (Directory.GetFiles(cache, "*.tgz").Length == 0)
            Fetch(cache);
        Directory.CreateDirectory(fonts);
        Unpack(Directory.GetFiles(cache, "*.tgz")[0], fonts);
    }

    /// <summary>For names and numbers beside what is shown to developers.</summary>
    public static SKTypeface Open(string @out) => SKTypeface.FromFile(Path.Combine(@out, "fonts", "NanumGothic_400Regular.ttf"));

    /// <summary>The package is there whole or not at all, however the build ends.</summary>
    static void Fetch(string cache)
    {
        var coming = Directory.CreateDirectory(Path.Combine(cache, "coming")).FullName;
        var npm = OperatingSystem.IsWindows() ? "npm.cmd" : "npm";
        var pack = new ProcessStartInfo(npm, ["pack", "--loglevel=error", "--ignore-scripts", Package])
        {
            WorkingDirectory = coming,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            using var running = Process.Start(pack)!;
            // On its other output it writes one line, the file's name.
            var errors = running.StandardError.ReadToEnd().Split('\n');
            running.WaitForExit();
            if (running.ExitCode != 0)
                throw new InvalidOperationException($"npm could not fetch the typeface {Package}. Is there a way to its registry?\n"
                    + string.Join('\n', errors.Take(LinesOfReason)));
            var package = Directory.GetFiles(coming, "*.tgz")[0];
            File.Move(package, Path.Combine(cache, Path.GetFileName(package)));
        }
        catch (Win32Exception)
        {
            throw new InvalidOperationException($"The typeface comes as {Package}, and npm is missing: install Node.js, then build again.");
        }
    }

    /// <summary>The typeface's files, without their folders. The licence comes last: where it lies, all is there.</summary>
    static void Unpack(string package, string fonts)
    {
        using var tar = new TarReader(new GZipStream(File.OpenRead(package), CompressionMode.Decompress));
        var licence = Stream.Null;
        while (tar.GetNextEntry(copyData: true) is { } entry)
        {
            var name = Path.GetFileName(entry.Name);
            if (name.EndsWith(".ttf"))
                entry.ExtractToFile(Path.Combine(fonts, name), overwrite: true);
            else if (name == "LICENSE_FONT")
                licence = entry.DataStream!;
        }
        using var file = File.Create(Path.Combine(fonts, "LICENSE_FONT"));
        licence.CopyTo(file);
    }
}
