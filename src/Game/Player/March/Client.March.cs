using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch;

public sealed partial class Client
{
    SentPacket? stageClear;

    /// <summary>The last report that somebody waits for is still without its reply.</summary>
    public bool isWaitingStageClearRes => stageClear is { isResponsed: false };

    /// <summary>
    /// Reports how far the run is, now if somebody waits for the boxes that it brings, and else soon. They are in the record before
    /// anybody is called.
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
        Record.stageInfo.MoveTheme(res.theme);
    }

    /// <summary>Boost time that ran out, in seconds.</summary>
    public SentPacket? ConsumeTAsset(DicLong consumes) => SendReq(PID.ConsumeTAsset, new ConsumeTAssetReq { tasset = consumes });
}
