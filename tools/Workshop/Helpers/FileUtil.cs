using System.Security.Cryptography;

namespace LanternMarch.DirizuroCommon;

/// <summary>Files in the player's folder, and what tells two of them apart.</summary>
public static class FileUtil
{
    public static string LocalRep() => Settings.Current.Folder ?? Path.GetTempPath();
    public static string ConvertToLocalRep(string file_name) => $"{LocalRep()}/{file_name}";

    /// <summary>Null if there is no such file.</summary>
    public static string? FileHash(string filename) => FileHash(new FileInfo(filename));

    public static string? FileHash(FileInfo fi) => fi.Exists ? FileHash(File.ReadAllBytes(fi.FullName)) : null;
    public static string FileHash(byte[] bytes) => Convert.ToHexString(SHA1.HashData(bytes));
}
