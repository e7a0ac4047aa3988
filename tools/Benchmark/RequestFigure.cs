/*
 * Signs a guest in to an embedded backend, sends 500 requests to warm up and averages the time of
 * 500 others, one at a time.
 */
using System.Diagnostics;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Services;

namespace LanternMarch.Benchmark;

/// <summary>What a request to the backend inside this program takes from the game's thread, with its reply.</summary>
static class RequestFigure
{
    const int Rounds = 500;

    internal static double Measure()
    {
        using var backend = EmbeddedBackend.Open(folder: null, seed: 1);
        using var world = new World();
        GameStart.Run(backend: backend.Faces);
        backend.Faces.SignIn.AsGuest();
        ServerMan.In.CreateServer(SvrKind.Local, new Nobody(), new("", log_level: 0));
        Ask(PID.Login, new LoginReq());
        for (var i = 0; i < Rounds; i++) Ask(PID.SetEmblem, new SetEmblemReq { emblem = $"{i}" });
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Rounds; i++) Ask(PID.StageClear, new StageClearReq { stage = i, soul = i });
        return watch.Elapsed.TotalMicroseconds / Rounds;

        // The callback flips the captured flag, and the world is stepped until it does, so a
        // request starts only after the last was answered; the steps count in the time.
        void Ask(PID pid, ReqData req)
        {
            var isAnswered = false;
            ServerMan.In.SendReqDirect(pid, req, (_, _, _) => isAnswered = true);
            while (!isAnswered) world.Step(1 / 60f);
        }
    }

    /// <summary>
    /// Serves as the client that the server asks for: it is always active, and ignores flush and
    /// logout.
    /// </summary>
    sealed class Nobody : IClient
    {
        public bool isActivated => true;
        public void Flush() { }
        public void Logout() { }
    }
}
