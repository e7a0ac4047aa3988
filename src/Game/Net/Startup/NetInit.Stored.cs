/*
 * Reads and writes the few choices that outlast a run: market, language and asset bundle version.
 * Market and version are written through Save, while the language goes through Tables.Lang, which
 * owns its key.
 */
namespace LanternMarch.Network;

// Settings that this device keeps between starts.
public sealed partial class NetInit
{
    public const string MARKET_PREF = "app.market", LANG_PREF = Tables.Lang.LANG_PREF, ASSETBUNDLE_PREF = "app.bundleVer";

    /// <summary>
    /// Stored as the enum's number, 1000 for KOREA, so the numbers must stay as they are. The cast
    /// checks nothing: an unknown number comes through as it is.
    /// </summary>
    public static ConnectSettings.Market LoadMarket() => (ConnectSettings.Market)Settings.Current.GetInt(MARKET_PREF);
    public static void SaveMarket(ConnectSettings.Market market) => Save(MARKET_PREF, $"{(int)market}");

    /// <summary>Null until the player has chosen one.</summary>
    public static SystemLanguage? LoadLanguage() =>
        Settings.Current.Has(LANG_PREF) ? (SystemLanguage)Settings.Current.GetInt(LANG_PREF) : null;

    public static void SaveLanguage(SystemLanguage language) => Tables.Lang.Choose(language);

    /// <summary>Null before the first download.</summary>
    public static string? LoadAssetBundleVer() =>
        Settings.Current.Has(ASSETBUNDLE_PREF) ? Settings.Current.GetText(ASSETBUNDLE_PREF) : null;

    public static void SaveAssetBundleVer(string ver) => Save(ASSETBUNDLE_PREF, ver);

    static void Save(string key, string value)
    {
        // Flushed with each value, so callers needn't do it themselves.
        Settings.Current.Set(key, value);
        Settings.Current.Flush();
    }
}
