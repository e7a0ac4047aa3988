using static LanternMarch.Constant;

namespace LanternMarch;

// Reserves a rebirth, for a ticket: it happens by itself at the stage that the player has set.
public sealed partial class Logic_Samsara
{
    public enum ReserveState { ReserveOk = 0, NotEnoughTicket = 1, NewRecording = 2, MaxStage = 3, Cancel = 4 }

    /// <summary>The stage of the reserved rebirth; 0 without one.</summary>
    public int ReserveStage { get; private set; }

    /// <summary>The hell in which the next run begins. It is still needed after the rebirth, so it isn't cleared.</summary>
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

    /// <summary>Whether a rebirth can be reserved now, or why not.</summary>
    public ReserveState CheckReserveState()
    {
        if (IsReserved) return ReserveState.Cancel;
        if (Record.stageInfo.IsNewRecording()) return ReserveState.NewRecording;
        if (Record.stageInfo.IsMaxStage()) return ReserveState.MaxStage;
        return Record.asset.samReserve < 1 ? ReserveState.NotEnoughTicket : ReserveState.ReserveOk;
    }

    /// <summary>Cancels a reserved double rebirth once the player lacks the jewels, and tells him. The price grows with the stage.</summary>
    void CheckReserveCost()
    {
        var stage = Math.Max(ReserveStage, Record.stageInfo.maxStage);
        if (!IsDoubleReserved || Record.asset.CheckEnough(AssetKind.jewel, CalcSamsara2XJewelCost(stage))) return;
        CancelReserve();
        UIID.Pop_NoticeAlert.Open(StringTools.ToLang(1000250));
    }
}
