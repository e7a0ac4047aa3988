using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch;

// A run's end. The stage plays the farewell, and has the request sent on the way.
public sealed partial class Logic_GameNormalPlay
{
    /// <summary>For the screen that tells what the last rebirth brought.</summary>
    public SamBackUpData? endedRun { get; private set; }

    public void Samsara(SAMSARA_KIND kind, bool isReserved) =>
        ((StageNormal)StageMan.In.curStage!).Samsara(kind, isReserved, SendSamsaraPacket);

    public void SendSamsaraPacket(SAMSARA_KIND kind, bool isReserved)
    {
        endedRun = new(kind, Run.maxStage, Run.GetTeamRank(), UserDataMan.data.playInfo.samTime);
        Logic_Network.In.RequestSamsara(kind, isReserved, (_, _, _) =>
        {
            curGetItemBoxID = null;
            Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
            Broadcaster.SendEvent(Constant.EVENT.SAMSARA_RESULT);
        });
    }
}

/// <summary>What the record forgets of a run with its end: the highest stage, the rank before, and when the run began.</summary>
public sealed record SamBackUpData(SAMSARA_KIND kind, int curMaxStage, int teamRankBefore, long beforeSamTime);
