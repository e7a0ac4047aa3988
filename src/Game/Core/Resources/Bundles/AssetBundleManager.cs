using System.Text.Json;

namespace LanternMarch.AssetBundles;

/// <summary>
/// Content that comes after the program: folders of built content, zipped, from the game's own file host. Pictures, skeletons, sounds and
/// texts come out of them, never code.
/// </summary>
public sealed partial class AssetBundleManager : SingletonMonoN<AssetBundleManager>, ILoggable
{
    sealed class Bundle(ContentFolder content)
    {
        public ContentFolder Content => content;
        public int Users = 1;
    }

    readonly Dictionary<string, Bundle> loaded = [];
    readonly Dictionary<string, float> downloads = [];
    readonly Dictionary<string, string> errors = [];
    BundleCatalogue? catalogue;
    string address = "";

    public static bool isInitialized => In.catalogue != null;

    /// <summary>Each system has bundles of its own.</summary>
    static string PlatformFolder => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "OSX" : "Linux";

    public string LogPrefix() => Dbg.Prefix("AB");

    public static void SetBaseAddress(string url) => In.address = $"{url}{PlatformFolder}/";

    /// <summary>Reads the catalogue, and answers in any case.</summary>
    public static void Initialize(Action onDone)
    {
        In.catalogue = null;
        ResourceLoader.In.RequestWebStr(In.address + PlatformFolder, text =>
        {
            try { In.catalogue = new(text); }
            catch (JsonException e) { In.E("{0} is not a valid catalogue. {1}", In.address + PlatformFolder, e.Message); }
            onDone();
        }, error =>
        {
            In.E("Failed downloading bundle {0} from {1}: {2}", PlatformFolder, In.address, error);
            onDone();
        });
    }

    public static bool IsLoaded(string bundleName) => In.loaded.ContainsKey(bundleName);

    /// <summary>Why the last try failed, or null.</summary>
    public static string? GetError(string bundleName) => In.errors.GetValueOrDefault(bundleName);

    /// <summary>1 once it is loaded, 0 before it begins.</summary>
    public static float GetProgressDownloading(string bundleName) =>
        IsLoaded(bundleName) ? 1 : In.downloads.GetValueOrDefault(bundleName);

    /// <summary>Each call counts, until as many of <see cref="Unload"/> have come.</summary>
    public static AssetBundleLoadOperation LoadAssetBundleForCache(string assetBundleName, bool loadDependencies)
    {
        var needs = loadDependencies ? In.catalogue?.Find(assetBundleName)?.needs ?? [] : [];
        foreach (var bundle in needs.Prepend(assetBundleName)) In.Load(bundle);
        return new(assetBundleName, needs);
    }

    /// <summary>Null if the bundle is not loaded or doesn't hold that.</summary>
    public static object? LoadAsset(string assetBundleName, string assetName, Type type) =>
        In.loaded.GetValueOrDefault(assetBundleName)?.Content.Find(assetName, type);

    public static void Unload(string assetBundleName)
    {
        if (In.loaded.TryGetValue(assetBundleName, out var bundle) && --bundle.Users == 0) In.loaded.Remove(assetBundleName);
    }

    void Load(string name)
    {
        if (loaded.TryGetValue(name, out var bundle)) bundle.Users++;
        else if (!downloads.ContainsKey(name))
        {
            errors.Remove(name);
            if (catalogue?.Find(name) is not { } entry) Fail(name, "The catalogue doesn't name it.");
            else if (IsBundleCached(name)) loaded.Add(name, new(new ContentFolder(PlaceOf(name, entry))));
            else Download(name, entry);
        }
    }

    void Fail(string name, string? error)
    {
        downloads.Remove(name);
        errors[name] = error ?? "";
        this.E("Failed downloading bundle {0} from {1}: {2}", name, address + name, error);
    }
}
