namespace LanternMarch;

/// <summary>Fetches what the program doesn't bring along.</summary>
public sealed class ResourceLoader : SingletonMonoN<ResourceLoader>, ILoggable
{
    const float SecondsToAnswer = 15;

    public string LogPrefix() => Dbg.Prefix("Resource");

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
