using LanternMarch.DirizuroCommon;

namespace LanternMarch;

/// <summary>What somebody hears for a while, to be ended together.</summary>
public sealed class Subscriptions
{
    readonly List<(object Source, Action Stop)> heard = [];

    public void Hear(string eventName, Call handler)
    {
        Broadcaster.EnableListener(eventName, handler);
        Add(eventName, () => Broadcaster.DisableListener(eventName, handler));
    }

    public void Hear<T>(string eventName, Call<T> handler)
    {
        Broadcaster<T>.EnableListener(eventName, handler);
        Add(eventName, () => Broadcaster<T>.DisableListener(eventName, handler));
    }

    public void Add(object source, Action stop) => heard.Add((source, stop));

    /// <summary>Ends all, or only what comes from one source.</summary>
    public void Stop(object? source = null)
    {
        for (var i = heard.Count - 1; i >= 0; i--)
        {
            if (source != null && !source.Equals(heard[i].Source)) continue;
            var stop = heard[i].Stop;
            heard.RemoveAt(i);
            stop();
        }
    }
}
