using LanternMarch.DirizuroCommon;

namespace LanternMarch;

/// <summary>Event handlers that are removed together. Adding the same one twice changes nothing.</summary>
public sealed class Subscriptions
{
    readonly List<(object Source, Delegate Handler, Action Stop)> heard = [];

    public void Hear(string eventName, Call handler)
    {
        if (!Add(eventName, handler, () => Broadcaster.DisableListener(eventName, handler))) return;
        Broadcaster.EnableListener(eventName, handler);
    }

    public void Hear<T>(string eventName, Call<T> handler)
    {
        if (!Add(eventName, handler, () => Broadcaster<T>.DisableListener(eventName, handler))) return;
        Broadcaster<T>.EnableListener(eventName, handler);
    }

    /// <summary>False if it was added before.</summary>
    public bool Add(object source, Delegate handler, Action stop)
    {
        if (heard.Exists(one => one.Source.Equals(source) && one.Handler == handler)) return false;
        heard.Add((source, handler, stop));
        return true;
    }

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
