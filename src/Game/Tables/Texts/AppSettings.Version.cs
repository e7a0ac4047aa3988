namespace LanternMarch;

public sealed partial class AppSettings
{
    public string displayVersion => version;

    public static string MakeVersionStr() => "v" + In.version;

    /// <summary>A number that grows with each build: 1.2.3.4 gives 10203040, and the last digit is free for variants of it.</summary>
    public static int GetBuildCode(string ver, int extCode)
    {
        var parts = Version.Parse(ver);
        return parts.Major * 10_000_000 + parts.Minor * 100_000 + parts.Build * 1000 + parts.Revision * 10 + extCode;
    }

    public string GetAppleVersion() => version;
    public int GetGoogleVersion(int extCode) => GetBuildCode(version, extCode);
}
