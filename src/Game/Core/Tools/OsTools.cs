namespace LanternMarch;

public static class OsTools
{
    /// <summary>A rooted part replaces all before it.</summary>
    public static string PathCombine(params string[] parts) => Path.Combine(parts);
}
