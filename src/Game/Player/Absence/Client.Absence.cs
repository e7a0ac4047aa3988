using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Asks for what the hunters gained while the player was away. They set out from the base stage.</summary>
    public SentPacket? ClaimOfflineReward(OfflineRewardKind kind, int baseStage, LoginCache loginCache)
    {
        var (info, team) = (Record.stageInfo, TeamStage.SumUp(Record));
        var pace = Logic_OfflineMode.GetOfflineStagePerSec(team);
        var reach = Logic_OfflineMode.CalcReach(Record, kind, baseStage, pace, loginCache.CalcTermSec());
        return SendReq(PID.ClaimOff, new ClaimOffReq
        {
            rwidx = loginCache.CalcOfflineDataIdx(),
            tsOn = loginCache.onTs,
            tsOff = loginCache.offTs,
            kind = kind.ToString(),
            stage = baseStage,
            soul = SoulRules.GetOutputPerSecond(team, Record),
            sps = pace,
            dc = reach > baseStage ? ItemBoxDrop.MakeDropCode(info.theme, info.maxStage, reach) : null,
        });
    }
}
