using System.Text;

namespace LanternMarch.Engine;

/// <summary>Writes files so that a crash leaves either the old one or the new one, whole.</summary>
public static class SafeFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        var beside = path + ".new";
        using (var file = File.Create(beside))
        {
            file.Write(bytes);
            // On the disk before the name points to it, or a power cut could leave an empty file.
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }
}
