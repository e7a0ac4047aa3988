namespace LanternMarch.Content;

/// <summary>Every figure with an animation file becomes a skeleton; all of them go into one file.</summary>
static class SkeletonBuilder
{
    /// <summary>How large each folder's dolls stand on the screen, from their pixels to the screen's.</summary>
    static readonly (string Folder, float Scale)[] Folders = [("hunters", .55f), ("monsters", .45f), ("npcs", 1)];

    public static void Build(string sources, string @out)
    {
        var target = Path.Combine(@out, "skeletons", "skeletons.bin");
        if (File.Exists(target) && SourcesOf(sources).Max(File.GetLastWriteTimeUtc) < File.GetLastWriteTimeUtc(target)) return;
        var skeletons = Figures(sources).Select(Bake).ToList();
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        using (var stream = File.Create(target + ".new")) SkeletonFile.Write(stream, skeletons);
        File.Move(target + ".new", target, overwrite: true);
    }

    /// <summary>This program counts as a source, too: after a change to its code, every figure is made anew.</summary>
    static IEnumerable<string> SourcesOf(string sources) => Figures(sources).Select(f => f.Doll)
        .Concat(Directory.EnumerateFiles(Path.Combine(sources, "animations"), "*", SearchOption.AllDirectories))
        .Append(typeof(SkeletonBuilder).Assembly.Location);

    public static IEnumerable<Figure> Figures(string sources) =>
        from folder in Folders
        let animations = Path.Combine(sources, "animations", folder.Folder)
        where Directory.Exists(animations)
        from file in Directory.GetFiles(animations, "*.anim").Order(StringComparer.Ordinal)
        let drawing = Path.GetFileNameWithoutExtension(file) + ".svg"
        select new Figure(file, Path.Combine(sources, "pictures", folder.Folder, drawing), folder.Scale);

    public static SkeletonData Bake(Figure figure)
    {
        var script = figure.ReadScript();
        try
        {
            var doll = Doll.Read(figure.Doll);
            script.AddPosesOf(doll);
            return new Baker(doll, script, script.Scale ?? figure.Scale).Bake();
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException($"{figure.File}: {e.Message}");
        }
    }
}

sealed record Figure(string File, string Doll, float Scale)
{
    public string Name => Path.GetFileNameWithoutExtension(File);

    public AnimationScript ReadScript() => ScriptReader.Read(File, Path.Combine(Path.GetDirectoryName(File)!, "..", "families"));
}
