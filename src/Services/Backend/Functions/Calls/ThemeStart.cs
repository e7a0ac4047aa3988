using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>Sets out for a hell. The hard one takes a ticket.</summary>
static class ThemeStart
{
    internal static ThemeStartRes Run(Visit visit, ThemeStartReq req)
    {
        if (Themes.IsEliteTheme(req.theme)) visit.UseTicket(TicketKind.elite);
        visit.Record.stageInfo.MoveTheme(req.theme);
        return new() { theme = req.theme };
    }
}
