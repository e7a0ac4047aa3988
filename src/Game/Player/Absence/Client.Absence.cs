using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>The player's absence goes on until the march does, however often he only looks in.</summary>
    internal bool isAway { get; set; } = true;

    /// <summary>Asks for what the hunters gained while the player was away. They marched on from the base stage.</summary>
    public SentPacket? ClaimOfflineReward(OfflineRewardKind kind, int baseStage, LoginCache loginCache)
    {
        var req = new ClaimOffReq
        {
            rwidx = loginCache.CalcOfflineDataIdx(),
            tsOn = loginCache.onTs,
            tsOff = loginCache.offTs,
            kind = kind.ToString(),
            stage = baseStage,
        };
        return ServerMan.In.SendReq(PID.ClaimOff, req, beforeSend: () =>
        {
            var (info, team) = (Record.stageInfo, TeamStage.SumUp(Record));
            (req.soul, req.sps) = (SoulRules.GetOutputPerSecond(team, Record), Logic_OfflineMode.GetOfflineStagePerSec(team));
            var reach = Logic_OfflineMode.CalcReach(Record, kind, baseStage, req.sps, loginCache.CalcTermSec());
            req.dc = reach > baseStage ? ItemBoxDrop.MakeDropCode(info.theme, info.maxStage, reach) : null;
        });
    }
}
