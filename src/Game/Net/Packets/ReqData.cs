using System.Text.Json;
using System.Text.Json.Serialization;
using LanternMarch.UserData;

namespace LanternMarch.Network.Packet;

/// <summary>Base of all requests.</summary>
public class ReqData
{
    /// <summary>Asks for some of the backend's record as it was before and after, for developers.</summary>
    public sealed class DebugData
    {
        /// <summary>Fields by their sections.</summary>
        public readonly DicT<List<string>> uds = [];

        public DebugData AddUds(string key, IEnumerable<string> fields)
        {
            if (key is nameof(UserDataCore.asset) or nameof(UserDataCore.bigset) or nameof(Ack.stageInfo) or nameof(Ack.playInfo))
                (key, fields) = (nameof(Ack.play), [key]);
            uds.GetAdd(key, _ => []).AddRange(fields);
            return this;
        }

        public DebugData AddUd(string key, params string[] fields) => AddUds(key, fields);

        public DebugData AddHints(IEnumerable<string> hints)
        {
            foreach (var hint in hints) AddUds(hint, []);
            return this;
        }
    }

    public DebugData? dbg;

    public DebugData InitDbg() => dbg = new();
}

/// <summary>Base of all replies.</summary>
public class ResData
{
    public sealed class DebugData
    {
        public Dictionary<string, JsonElement>? udsBefore, udsAfter;
    }

    public DebugData? dbg;

    /// <summary>
    /// The time of the request, in milliseconds since 1970. The backend counted with it, so whoever applies the reply does too.
    /// </summary>
    [JsonIgnore] public long now;
}
