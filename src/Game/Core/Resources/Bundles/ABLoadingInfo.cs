using LanternMarch.AssetBundles;

namespace LanternMarch;

/// <summary>Loads something out of an asset bundle, and that bundle first.</summary>
public sealed class ABLoadingInfo(string _bundleName, string _assetName, Type _type) : LoadingInfo(_assetName)
{
    AssetBundleLoadOperation? request;

    public string assetBundleName => _bundleName;
    internal override string key => _bundleName + name;

    /// <summary>Also when it failed: then there is no asset.</summary>
    public override bool isDone => request is { } operation && (operation.IsDone() || operation.Error != null);

    public override float progress => isDone ? 1 : request?.Progress() ?? 0;
    public override object? asset => isDone ? AssetBundleManager.LoadAsset(_bundleName, name, _type) : null;

    internal override void StartLoading() => request = AssetBundleManager.LoadAssetBundleForCache(_bundleName, loadDependencies: true);
}
