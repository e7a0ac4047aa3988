namespace LanternMarch.Content;

/// <summary>The folder "content" of the repository that this tool was built in.</summary>
static class Sources
{
    public static string Folder { get; } = Find(AppContext.BaseDirectory);

    public static string File(params ReadOnlySpan<string> path) => Path.Combine([Folder, .. path]);

    static string Find(string? from)
    {
        for (; from != null; from = Path.GetDirectoryName(from))
            if (System.IO.File.Exists(Path.Combine(from, "content", "pictures", "atlases.txt")))
                return Path.Combine(from, "content");
        throw new InvalidDataException("The tables need the sources in the repository's folder \"content\", above this tool.");
    }
}
