using System.Security.Cryptography;

namespace LanternMarch.DirizuroCommon;

// Files and their paths. Many stand beside a description that has ".meta" behind its name.
public static partial class DevCommon
{
    /// <summary>Null if there is no such file.</summary>
    public static string? GetChecksum(string filePath) =>
        File.Exists(filePath) ? Convert.ToHexString(MD5.HashData(File.ReadAllBytes(filePath))) : null;

    /// <summary>Deletes a file and its description. False if there is no such file.</summary>
    public static bool DeleteFile(string filePath)
    {
        if (!File.Exists(filePath)) return false;
        Journal.Info($"Delete File : {Path.GetFileName(filePath)}");
        File.Delete(filePath);
        DeleteFile(filePath + ".meta");
        return true;
    }

    public static bool IsFileExistInAssets(string filePath) => File.Exists(filePath);

    public static void DeleteFilesInFolder(string folderPath)
    {
        foreach (var file in Directory.GetFiles(folderPath)) File.Delete(file);
    }

    public static string GetFilePathAssetToEntire(string path) => Path.Combine(Directory.GetCurrentDirectory(), path);

    /// <summary>The part of the path from its first "Assets" on. Throws if there is none.</summary>
    public static string GetFilePathEntierToAsset(string path) => path[path.IndexOf("Assets", StringComparison.Ordinal)..];

    public static string GetPersistentFilePath(string fileName) => Path.Combine(FileUtil.LocalRep(), fileName).Replace('\\', '/');

    /// <summary>The names of a folder's files, except descriptions. Null if there is no such folder.</summary>
    public static List<string>? GetFileNameArrFromPath(string folderPath) => Directory.Exists(folderPath)
        ? [.. Directory.GetFiles(folderPath).Where(file => Path.GetExtension(file) != ".meta").Select(file => Path.GetFileName(file))]
        : null;

    /// <summary>The relative path from a folder to a file, with "/".</summary>
    public static string RelativePath(string? fromPath, string? toPath)
    {
        if (string.IsNullOrEmpty(toPath)) return "";
        if (string.IsNullOrEmpty(fromPath)) return toPath.Replace('\\', '/');
        var (from, to) = (Clean(fromPath), Clean(toPath));
        var (start, end) = (new Uri(Path.EndsInDirectorySeparator(from) ? from : from + Path.DirectorySeparatorChar), new Uri(to));
        return start.Scheme == end.Scheme ? Uri.UnescapeDataString(start.MakeRelativeUri(end).ToString()).Replace('\\', '/') : to;

        static string Clean(string path) => path.Replace(Path.AltDirectorySeparatorChar, Path.DirectorySeparatorChar);
    }
}
