using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch;

public sealed partial class Client
{
    SentPacket? stageClear;

    /// <summary>A report that somebody waits for has no reply yet.</summary>
    public bool isWaitingStageClearRes => stageClear is { isResponsed: false };

    /// <summary>
    /// Reports the run soon, or at once if onRes is given: that caller waits for the boxes of the new stages, which are in the record when
    /// onRes is called.
    /// </summary>
    public void StageClear(int reachStage, int? maxStage, string? dropCode, SvrResponseCB? onRes)
    {
        PackStageClear.Push(new StageClearReq { stage = reachStage, maxStage = maxStage, soul = Record.stageInfo.soul, dc = dropCode });
        if (onRes != null) stageClear = PackStageClear.Flush()?.AddWaiter(onRes, isModal: false);
    }

    public SentPacket? ThemeStart(string theme) => Send<ThemeStartRes>(
        PID.ThemeStart, new ThemeStartReq { theme = theme, elite = Themes.IsEliteTheme(theme) }, OnThemeStart);

    static void OnThemeStart(ThemeStartRes res)
    {
        if (Themes.IsEliteTheme(res.theme)) Record.tickets.Use(TicketKind.elite, res.now);
        Logic_Samsara.SetOut(Record, res.theme);
    }

    /// <summary>Reports how many seconds of the speed boosts were used.</summary>
    public SentPacket? ConsumeTAsset(DicLong consumes) => SendReq(PID.ConsumeTAsset, new ConsumeTAssetReq { tasset = consumes });
}
