using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

// Requests that change nothing, and operations that nothing calls yet.
public sealed partial class Client
{
    /// <summary>Asks for a time that the backend keeps for the player, such as when he was last here.</summary>
    public SentPacket? QueryTs(TimeStamps.Kind kind, SvrResponseCB onRes) => SendReq(PID.QueryTs, new QueryTsReq { kind = kind }, onRes);

    public SentPacket? UserProfile(string userId) => SendReq(PID.UserProfile, new UserProfileReq { userId = userId });

    /// <summary>For a weekly ranking, param is how many weeks ago.</summary>
    public SentPacket? ClaimRanking(RankingKind kind, int param) =>
        SendReq(PID.ClaimRanking, new ClaimRankingReq { kind = kind.ToString(), param = param });

    /// <summary>Tables are read before the game starts, so this is ready with the record.</summary>
    public bool tblReady => userDataReady;

    public static bool timeReady => TimeSvr.initialized;

    public Routine WaitForUserInfo() => WaitUntil(() => userDataReady);
    public Routine WaitForTable() => WaitUntil(() => tblReady);
    public Routine WaitForAllReady() => WaitUntil(() => allReady);

    Routine WaitUntil(Func<bool> isReady)
    {
        return StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.For(isReady);
        }
    }
}
