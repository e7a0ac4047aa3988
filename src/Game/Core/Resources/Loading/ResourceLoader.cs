namespace LanternMarch;

/// <summary>
/// Brings content into the game by name: what the program brings along, what lies in asset bundles, and texts from the web.
/// </summary>
public sealed partial class ResourceLoader : SingletonMonoN<ResourceLoader>, ILoggable
{
    const float SecondsToAnswer = 15;

    public string LogPrefix() => Dbg.Prefix("Resource");

    /// <summary>A template, picture, skeleton, sound or text, at once. Null if there is none, which is logged.</summary>
    public static T? Load<T>(string name) where T : class
    {
        var asset = ResLoadingInfo.Find(name, typeof(T)) as T;
        if (asset == null) In.E("Loading failed! - {0}", name);
        return asset;
    }

    /// <summary>A new object after that template.</summary>
    public static SceneObject? LaunchPrefab(string resPath) => Load<Template>(resPath)?.Make();

    /// <summary>Fetches a text from the web, and calls one of the two. No answer in time is an error.</summary>
    public void RequestWebStr(string url, Action<string>? onResult, Action<string?>? onError)
    {
        var answer = this.InTime<(string? Text, string? Error)>(SecondsToAnswer, (null, "Request timeout"), res =>
        {
            if (res.Text != null) onResult?.Invoke(res.Text);
            else onError?.Invoke(res.Error);
        });
        Outside.In.Web.Get(url, text => answer((text, null)), error => answer((null, error)));
    }
}
