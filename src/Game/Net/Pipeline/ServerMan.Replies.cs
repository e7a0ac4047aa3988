using LanternMarch.Network.Packet;
using static LanternMarch.Network.GameServer;

namespace LanternMarch.Network;

public sealed partial class ServerMan
{
    /// <summary>The session has ended. No request is sent any more, as it could harm what is saved.</summary>
    bool isOver;

    public void HandleResponse(long pn, PID pid, int code, string? resJson)
    {
        if (code == (int)ResCode.ERROR_NONE)
        {
            try
            {
                // An empty answer means success without data.
                var res = server!.DeserializePacket(StringTools.GetSafe(resJson, "{}"), packetInfo[pid].recvType);
                SetPacketReceived(pn, code, res);
            }
            catch (System.Text.Json.JsonException e) { HandleResponseError(pn, pid, $"ERROR: {pid}[{pn}] can't be read: {e.Message}"); }
        }
        else if (code == (int)ResCode.ERROR_PN)
        {
            SetPacketReceived(pn, code, null);
            End(NetEnding.LoggedInElsewhere);
        }
        else HandleResponseError(pn, pid, $"ERROR: Received({pid}[{pn}]) Error Code : {(ResCode)code}\nmsg:{resJson}", code);
    }

    public void HandleServerError(long pn, PID pid, TaskMan.FailRes failRes) => HandleResponseError(
        pn, pid, failRes.errMsg, why: (BackendError)failRes.errCode switch
        {
            BackendError.Unavailable => NetEnding.NotSaved,
            BackendError.Lost => NetEnding.SaveLost,
            _ => NetEnding.ServerError,
        });

    /// <summary>
    /// The game's record may now differ from the backend's, which counts, so the game can't go on. Nothing is sent again: the next
    /// login brings what is saved.
    /// </summary>
    void HandleResponseError(
        long pn, PID pid, string msg, int code = (int)ResCode.ERROR_EXCEPTION, NetEnding why = NetEnding.ServerError)
    {
        SetPacketReceived(pn, code, null);
        this.W("{0}", msg);
        End(why, msg);
    }

    void End(NetEnding why, string details = "")
    {
        if (isOver) return;
        isOver = true;
        Enabled = false;
        ClearWaiting();
        Notices?.End(why, details);
    }

    void ClearWaiting()
    {
        foreach (var info in packetInfo.Values) info.Clear();
        foreach (var sent in packetSent.Values.ToArray()) sent.ClearWaiting();
        packetSent.Clear();
    }

    /// <summary>Ends a request. Without res it failed, and no listener is called.</summary>
    void SetPacketReceived(long pn, int code, ResData? res)
    {
        if (!packetSent.Remove(pn, out var sent)) return;
        sent.HandleResponse();
        packetInfo[sent.pid].AddResponseTime(sent.GetElapsedTime());
        if (res == null)
        {
            sent.ClearWaiting();
            return;
        }
        if (debugBreakOnReceived && res.dbg != null) Dbg.Pause();
        res.now = sent.ts;
        sent.NotifyWaiter(code, res);
        packetInfo[sent.pid].TellRecv(pn, code, res);
    }
}
