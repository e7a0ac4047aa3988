using static LanternMarch.Constant;

namespace LanternMarch;

// A rebirth that comes by itself, for a reserve ticket.
public sealed partial class Logic_Samsara
{
    public enum ReserveState { ReserveOk = 0, NotEnoughTicket = 1, NewRecording = 2, MaxStage = 3, Cancel = 4 }

    /// <summary>The stage at which it comes; 0 for none.</summary>
    public int ReserveStage { get; private set; }

    /// <summary>The hell in which the next run begins. It stays known after the rebirth.</summary>
    public string ReserveTheme { get; private set; } = "";

    public bool IsDoubleReserved { get; private set; }
    public bool IsReserved => ReserveStage > 0;

    public void SetReserve(SAMSARA_KIND kind, int targetStage, string theme)
    {
        (IsDoubleReserved, ReserveStage, ReserveTheme) = (kind == SAMSARA_KIND.x2, targetStage, theme);
        Logic_Network.Tell(EVENT.SAMSARA_BOOKING);
    }

    public void CancelReserve()
    {
        (IsDoubleReserved, ReserveStage) = (false, 0);
        Logic_Network.Tell(EVENT.SAMSARA_BOOKING);
    }

    public bool IsReachSamsaraReserveStage() => IsReserved && Record.stageInfo.stage >= ReserveStage;
    public void DoSamsaraReserve() => DoSamsara(IsDoubleReserved ? SAMSARA_KIND.x2 : SAMSARA_KIND.x1, isReserved: true);

    /// <summary>Whether one can be set now, or why not.</summary>
    public ReserveState CheckReserveState()
    {
        if (IsReserved) return ReserveState.Cancel;
        if (Record.stageInfo.IsNewRecording()) return ReserveState.NewRecording;
        if (Record.stageInfo.IsMaxStage()) return ReserveState.MaxStage;
        return Record.asset.samReserve < 1 ? ReserveState.NotEnoughTicket : ReserveState.ReserveOk;
    }

    /// <summary>Who has spent the jewels for it learns now that it won't come. Skips may have led past its stage.</summary>
    void CheckReserveCost()
    {
        var stage = Math.Max(ReserveStage, Record.stageInfo.maxStage);
        if (!IsDoubleReserved || Record.asset.CheckEnough(AssetKind.jewel, CalcSamsara2XJewelCost(stage))) return;
        CancelReserve();
        UIID.Pop_NoticeAlert.Open(StringTools.ToLang(1000250));
    }
}
