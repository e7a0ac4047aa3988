namespace LanternMarch.AssetBundles;

/// <summary>One bundle on its way, with what it needs if that was asked for.</summary>
public sealed class AssetBundleLoadOperation(string bundleName, IReadOnlyList<string> needs)
{
    public string bundleName { get; } = bundleName;

    /// <summary>Why it will never be there, or null.</summary>
    public string? Error => needs.Prepend(bundleName).Select(AssetBundleManager.GetError).FirstOrDefault(error => error != null);

    public bool IsDone() => needs.Prepend(bundleName).All(AssetBundleManager.IsLoaded);
    public float Progress() => AssetBundleManager.GetProgressDownloading(bundleName);
}
