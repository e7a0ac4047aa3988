namespace LanternMarch.AssetBundles;

public sealed partial class AssetBundleManager
{
    /// <summary>A bundle that a loading bar waits for, and how much of the bar it takes.</summary>
    public sealed record LoadingInfo(string bundleName, float progressWeight, bool isCached);

    /// <summary>Loads bundles one after the other, for a loading bar. Used once.</summary>
    public sealed class BundleLoader
    {
        /// <summary>The weight of a bundle that lies on this device already: it takes next to no time.</summary>
        const float CachedWeight = 0.005f;

        readonly List<LoadingInfo> infoL = [];

        public float totalWeight { get; set; }

        /// <summary>Why loading stopped before the last bundle, or null.</summary>
        public string? Error { get; private set; }

        public void Add(string bundleName, float weight)
        {
            var isCached = IsBundleCached(bundleName);
            infoL.Add(new(bundleName, isCached ? CachedWeight : weight, isCached));
            totalWeight += infoL[^1].progressWeight;
        }

        public Routine StartLoading(Action<float>? onProgress) => In.StartRoutine(Load(onProgress));

        IEnumerator<Wait> Load(Action<float>? onProgress)
        {
            var done = 0f;
            foreach (var info in infoL)
            {
                var operation = LoadAssetBundleForCache(info.bundleName, loadDependencies: false);
                while (!operation.IsDone())
                {
                    Error = operation.Error;
                    if (Error != null) yield break;
                    yield return Wait.NextFrame;
                    onProgress?.Invoke((done + operation.Progress() * info.progressWeight) / totalWeight);
                }
                done += info.progressWeight;
            }
        }
    }
}
