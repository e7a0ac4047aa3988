using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch;

// The end of a run. The stage shows it, and calls back to have the request sent.
public sealed partial class Logic_GameNormalPlay
{
    /// <summary>For the screen that tells what the last rebirth brought.</summary>
    public SamBackUpData? endedRun { get; private set; }

    public void Samsara(SAMSARA_KIND kind, bool isReserved) =>
        ((StageNormal)StageMan.In.curStage!).Samsara(kind, isReserved, SendSamsaraPacket);

    public void SendSamsaraPacket(SAMSARA_KIND kind, bool isReserved)
    {
        var essence = Logic_Samsara.GetSamsaraObtainEssence(kind, Run.maxStage);
        endedRun = new(kind, Run.maxStage, Run.GetTeamRank(), UserDataMan.data.playInfo.samTime, essence);
        Logic_Network.In.RequestSamsara(kind, isReserved, (_, _, _) =>
        {
            curGetItemBoxID = null;
            Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
            Broadcaster.SendEvent(Constant.EVENT.SAMSARA_RESULT);
        });
    }
}

/// <summary>
/// What the record forgets of a run with its end: the highest stage, the rank before, when the run began, and what it brought. The rebirth
/// itself may earn an emblem with which it would have brought more.
/// </summary>
public sealed record SamBackUpData(SAMSARA_KIND kind, int curMaxStage, int teamRankBefore, long beforeSamTime, BigNum essence);
