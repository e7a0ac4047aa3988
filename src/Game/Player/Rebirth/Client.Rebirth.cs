using LanternMarch.Network.Packet;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Ends the run. What it brings, and the next run, come with the reply.</summary>
    public SentPacket? Samsara(SAMSARA_KIND kind, bool isReserved)
    {
        var (stage, team) = (Record.stageInfo.maxStage, TeamStage.SumUp(Record));
        var req = new SamsaraReq
        {
            kind = kind.ToString(),
            title = Record.teamInfo.HasTeamName() ? Record.teamInfo.title : null,
            stage = stage,
            reserved = isReserved,
            cost = Logic_Samsara.CalcJewelCost(kind, stage),
            essence = Logic_Samsara.GetSamsaraObtainEssence(kind, Record.stageInfo.theme, stage, team),
            stat = team[STAT.MORE_ESSENCE],
        };
        return Send<SamsaraRes>(PID.Samsara, req, res => OnSamsaraRes(res, isReserved));
    }

    static void OnSamsaraRes(SamsaraRes res, bool isReserved)
    {
        (Record.asset.jewel, Record.bigset.essence) = (res.jewel, res.essence);
        if (isReserved) Record.Pay(AssetKind.samReserve, 1);
        Record.playInfo.SetSamsaraInfo(res.samTotal, res.samTime, res.totEssence);
        Logic_Samsara.BeginAnew(Record, res.stage);
        Logic_UserTeam.In.ChangedHellBuff();
        Logic_UserTeam.In.RefreshTeamDataSet(TeamDataType.actor);
    }
}
