namespace LanternMarch.AssetBundles;

/// <summary>The load of a bundle and, if that was asked for, of the bundles that it depends on.</summary>
public sealed class AssetBundleLoadOperation(string bundleName, IReadOnlyList<string> needs)
{
    public string bundleName { get; } = bundleName;

    /// <summary>Why the load failed, or null.</summary>
    public string? Error => needs.Prepend(bundleName).Select(AssetBundleManager.GetError).FirstOrDefault(error => error != null);

    public bool IsDone() => needs.Prepend(bundleName).All(AssetBundleManager.IsLoaded);
    public float Progress() => AssetBundleManager.GetProgressDownloading(bundleName);
}
