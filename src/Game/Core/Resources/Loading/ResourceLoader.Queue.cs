using LanternMarch.AssetBundles;

namespace LanternMarch;

// Loads in the background: one at a time, in the order in which they were first asked for.
public sealed partial class ResourceLoader
{
    readonly Queue<LoadingInfo> _loadQ = [];

    /// <summary>All loads that wait or run, by their keys.</summary>
    readonly Dictionary<string, LoadingInfo> _loadings = [];

    LoadingInfo? curLoadingInfo;

    /// <summary>The bundles' catalogue is read. Until then an asset out of a bundle waits, and all that is queued behind it.</summary>
    public bool isAssetBundleReady { get; private set; }

    /// <summary>A second request for what still loads joins the first. Without a type, it is for a template.</summary>
    public static ILoadingInfo LoadAsync(string resName, Type? type = null) => In.Enqueue(new ResLoadingInfo(resName, type ?? typeof(Template)));

    public static ILoadingInfo LoadABAsync(string bundleName, string assetName, Type type) =>
        In.Enqueue(new ABLoadingInfo(bundleName, assetName, type));

    /// <summary>At once, out of a bundle that is loaded. Null if it isn't, or doesn't hold that.</summary>
    public static T? LoadAB<T>(string bundleName, string name) where T : class => AssetBundleManager.LoadAsset(bundleName, name, typeof(T)) as T;

    /// <summary>Reads the bundles' catalogue from an address. If that fails, the game goes on without bundles.</summary>
    public static void InitAssetBundle(string url)
    {
        var began = Time.RealNow;
        In.isAssetBundleReady = false;
        AssetBundleManager.SetBaseAddress(url);
        AssetBundleManager.Initialize(() =>
        {
            In.L("[AB] AssetBundleManager.Initialize() completed - elapsed {0}", Time.RealNow - began);
            In.isAssetBundleReady = true;
        });
    }

    public static void StopAndClearQ()
    {
        In.curLoadingInfo?.StopLoading();
        In.curLoadingInfo = null;
        In._loadQ.Clear();
        In._loadings.Clear();
    }

    protected override void Update()
    {
        if (curLoadingInfo is { } running)
        {
            // A callback may have cleared the queue, or asked for the same anew.
            if (!running.Update() || curLoadingInfo != running) return;
            _loadings.Remove(running.key);
            running.StopLoading();
            curLoadingInfo = null;
        }
        else if (_loadQ.TryPeek(out var next) && (isAssetBundleReady || next is not ABLoadingInfo))
        {
            curLoadingInfo = _loadQ.Dequeue();
            curLoadingInfo.StartLoading();
        }
    }

    LoadingInfo Enqueue(LoadingInfo info)
    {
        if (_loadings.TryGetValue(info.key, out var known)) return known;
        _loadings.Add(info.key, info);
        _loadQ.Enqueue(info);
        return info;
    }
}
