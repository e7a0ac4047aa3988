/*
 * Asks for a rebirth and writes the reply into the record. Kind, title and reservation are set at
 * the call, stage, stat, cost and essence in the beforeSend callback.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Asks for a rebirth. The essence comes with the reply, and the next run begins then.</summary>
    public SentPacket? Samsara(SAMSARA_KIND kind, bool isReserved)
    {
        var req = new SamsaraReq
        {
            kind = kind.ToString(),
            title = Record.teamInfo.HasTeamName() ? Record.teamInfo.title : null,
            reserved = isReserved,
        };
        return Send<SamsaraRes>(PID.Samsara, req, res => OnSamsaraRes(res, isReserved), beforeSend: () =>
        {
            var team = TeamStage.SumUp(Record);
            (req.stage, req.stat) = (Record.stageInfo.maxStage, team[STAT.MORE_ESSENCE]);
            // Cost and essence are worked out from req.stage, so the stage must be assigned first.
            req.cost = Logic_Samsara.CalcJewelCost(kind, req.stage);
            req.essence = Logic_Samsara.GetSamsaraObtainEssence(kind, Record.stageInfo.theme, req.stage, team);
        });
    }

    static void OnSamsaraRes(SamsaraRes res, bool isReserved)
    {
        (Record.asset.jewel, Record.bigset.essence) = (res.jewel, res.essence);
        // Jewels and essence are overwritten with the reply's balances, but the ticket is deducted
        // here, so it is spent only once a reply arrives.
        if (isReserved) Record.Pay(AssetKind.samReserve, 1);
        Record.playInfo.SetSamsaraInfo(res.samTotal, res.samTime, res.totEssence);
        Logic_Samsara.BeginAnew(Record, res.stage);
        Logic_UserTeam.In.ChangedHellBuff();
        Logic_UserTeam.In.RefreshTeamDataSet(TeamDataType.actor);
    }
}
