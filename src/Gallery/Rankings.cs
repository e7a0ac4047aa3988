using LanternMarch.Network.Packet;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>What the backend would tell of other processions.</summary>
static class Rankings
{
    const int Place = 8;

    /// <summary>A hundred with names as wide as they get, the player himself among them.</summary>
    internal static void Write() => Write(Place);

    /// <summary>The same list without the player.</summary>
    internal static void LeaveOut() => Write(-1);

    static void Write(int ownPlace)
    {
        var own = UserDataMan.data.teamInfo.curTitle;
        var rows = Enumerable.Range(0, Ranking.WEEKLY_RANKING_NUM)
            .Select(place => new RankingData { title = place == ownPlace ? own : "WWWWWWWWWWWW", point = 12_345_678 - place * place * 1000 });
        RankingMan.In.events.Broadcast(RankingMan.Event.Ranks, new Ranking(new ClaimRankingRes
        {
            kind = nameof(RankingKind.stage), ranks = [.. rows], ext = Network.PacketJson.ToElement(new RankingWeeklyExt { myIdx = ownPlace }),
        }));
    }

    internal static void Tell() => UICanvas.main!.Object.FindDown<UserInfromation>()!.OnRequestOtherUser(0, 0, new UserProfileRes
    {
        rank = 12, totSamCnt = 1234, maxStage = 1188, birth = 1_767_225_600_000, connect = 1_782_864_000_000,
    });
}
