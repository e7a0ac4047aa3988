namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>Which version of the SDK the bridge was written for.</summary>
public static class ZQVersion
{
    public const string VERSION = "1.8", RELEASE_DATE = "161220";
}
