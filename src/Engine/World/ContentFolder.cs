namespace LanternMarch.Engine;

/// <summary>The folder of built content. Names use "/" and carry their ending.</summary>
public sealed class ContentFolder(string path)
{
    /// <summary>The folder "content" beside the program or beside one of the folders above it.</summary>
    public static ContentFolder Nearest { get; } = new(FindNearest());

    readonly Lazy<SpriteLibrary> sprites = new(() => Read(path, "pictures", SpriteLibrary.Read));
    readonly Lazy<IReadOnlyDictionary<string, SkeletonData>> skeletons = new(() => Read(path, "skeletons/skeletons.bin", SkeletonFile.Read));
    readonly Lazy<IReadOnlyDictionary<string, Clip>> clips = new(() => Read(path, "sound/sounds.json", Engine.Clips.Read));

    public string Path { get; } = path;
    public SpriteLibrary Sprites => sprites.Value;
    public IReadOnlyDictionary<string, SkeletonData> Skeletons => skeletons.Value;
    public IReadOnlyDictionary<string, Clip> Clips => clips.Value;

    /// <summary>Reads all of these and the typeface on other threads, for a host that has something else to do at first.</summary>
    public void ReadAhead()
    {
        Task.Run(() => Sprites);
        Task.Run(() => Skeletons);
        Task.Run(() => Clips);
        Task.Run(ReadTypeface);
    }

    /// <summary>Fails where one of them or the typeface is missing or damaged: a game would wait without end, or say nothing.</summary>
    public void Check()
    {
        _ = (Sprites, Skeletons, Clips);
        ReadTypeface();
    }

    void ReadTypeface()
    {
        foreach (var weight in Enum.GetValues<Weight>()) Read(Path, FontFile.NameOf(weight), FontFile.At);
    }

    public string PathOf(string name) => System.IO.Path.Combine(Path, name);
    public bool Has(string name) => File.Exists(PathOf(name));
    public byte[] Read(string name) => File.ReadAllBytes(PathOf(name));
    public string ReadText(string name) => File.ReadAllText(PathOf(name));

    /// <summary>A picture, skeleton, sound or text by its name, or null. A folder need not hold all kinds.</summary>
    public object? Find(string name, Type type) =>
        type == typeof(Sprite) ? Has("pictures/index.bin") ? Sprites.Find(name) : null
        : type == typeof(SkeletonData) ? Has("skeletons/skeletons.bin") ? Skeletons.GetValueOrDefault(name) : null
        : type == typeof(Clip) ? Has("sound/sounds.json") ? Clips.GetValueOrDefault(name) : null
        : type == typeof(string) ? Has(name) ? ReadText(name) : null
        : throw new ArgumentException($"Content holds no {type.Name}.");

    static T Read<T>(string folder, string name, Func<string, T> read)
    {
        var path = System.IO.Path.Combine(folder, name);
        try { return read(path); }
        catch (Exception e) when (e is not InvalidDataException) { throw Unreadable(path, e); }
    }

    /// <summary>Tells the player which file it is, and what to do.</summary>
    public static InvalidDataException Unreadable(string path, Exception why) =>
        new($"{path} is missing or damaged: install the game anew, or build its content.", why);

    static string FindNearest()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = System.IO.Path.Combine(folder.FullName, "content");
            // On a disk that ignores upper and lower case, the content tool's own folder has that name too.
            if (Directory.Exists(System.IO.Path.Combine(content, "pictures"))) return content;
        }
        return System.IO.Path.Combine(AppContext.BaseDirectory, "content");
    }
}
