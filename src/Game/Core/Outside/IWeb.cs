namespace LanternMarch;

public interface IWeb
{
    /// <summary>Whether the device has any connection, by its own account.</summary>
    bool IsReachable { get; }

    /// <summary>Whether the web itself answers, and not only a hotel's login page.</summary>
    void Verify(Action<Reach> onRes);

    /// <summary>Fetches a text. Hosts that end in ".invalid" are those that nobody has set up: a stand-in answers for them.</summary>
    void Get(string url, Action<string> onResult, Action<string?> onError);

    /// <summary>Fetches a file of any size into one on this machine, and tells from 0 to 1 how far it is.</summary>
    void Download(string url, string file, Action<float> onProgress, Action onDone, Action<string?> onError);

    /// <summary>Posts a form and fetches the answer.</summary>
    void Post(string url, IReadOnlyDictionary<string, string> form, Action<string> onResult, Action<string?> onError);
}

public enum Reach { Offline, PendingVerification, Error, Mismatch, NetVerified }
