using System.Text;
using LanternMarch.Network.Packet;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

// Texts about the requests' state, and help for debugging.
public sealed partial class ServerMan
{
    /// <summary>The requests that a developer follows.</summary>
    public HashSet<PID> debugPids { get; } = [];

    public bool debugPidAll { get; set; }

    /// <summary>Stops in the debugger when a reply tells of the record before and after.</summary>
    public bool debugBreakOnReceived { get; set; }

    public bool NeedDebug(PID pid) => debugPidAll || debugPids.Contains(pid);

    /// <summary>Lets the client add to a request what its developers want to know: by a method with the request's name and _DBG.</summary>
    public void ImplantDebugInfo(PID pid, ReqData req) => client?.GetType().GetMethod($"{pid}_DBG")?.Invoke(client, [req]);

    /// <summary>How things stand: the connection, the open requests, and how long answers take.</summary>
    public string MakeDebugString(string? userMsg = null)
    {
        if (server == null) return "Server is not created yet.";
        var text = new StringBuilder();
        if (IsOk(userMsg)) text.Append($"{AddColorTag(userMsg, "green")}\n");
        text.Append($"\nServer Status : Connected({server.IsConnected()}), Available({serverReady}), ")
            .Append($"Authenticated({NetAuth.isAuthenticated})\n");
        if (client is Client player)
            text.Append($"\nClient Status : isLoggingIn({player.inProgressLogin}), tblAllReady({player.tblReady}), ")
                .Append($"userInfoReady({player.userDataReady}), allReady({player.allReady})\n");
        text.Append($"\nWaiting Responses : {packetSent.Count}\n");
        foreach (var sent in packetSent.Values)
            text.Append($"\t{sent.pid}({sent.pn}) : {AddColorTag($"{sent.GetElapsedTime():0.0}", COLTAG_RED)}\n");
        text.Append("\nServer Response Speed :\n");
        foreach (var (pid, info) in packetInfo)
            if (info.GetResponseTime(out var min, out var max, out var avg)) text.Append($"\t{pid} : {avg} (min:{min} max:{max})\n");
        return text.Append('\n').ToString();
    }

    /// <summary>How often each kind was sent since the login.</summary>
    public string MakePacketStatistics()
    {
        var played = Time.LocalNow - timeLoggedIn;
        var text = new StringBuilder("====== Network packets exchanging statistics ======\n");
        foreach (var (pid, info) in packetInfo.Where(entry => entry.Value.responseCount > 0))
        {
            text.Append($"<{pid}> : {info.responseCount} times ({info.responseCount / played.TotalMinutes:0.0}/min)");
            if (info.GetResponseTime(out var min, out var max, out var avg))
                text.Append($"\tElapsed avg {avg:0.0}sec (min {min:0.0}/max {max:0.0})");
            text.Append('\n');
        }
        return text.Append('=', 53).Append('\n')
            .Append($"Total measured time - {TimeTools.ToText(played, 0)}\n")
            .Append($"Total response count - {packetInfo.Values.Sum(info => info.responseCount)}\n").ToString();
    }
}
