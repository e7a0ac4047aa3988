using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>Sets out for a hell. The hard one takes a ticket.</summary>
static class ThemeStart
{
    internal static ThemeStartRes Run(FunctionCall call, ThemeStartReq req)
    {
        if (Themes.IsEliteTheme(req.theme)) call.UseTicket(TicketKind.elite);
        Logic_Samsara.SetOut(call.Record, req.theme);
        return new() { theme = req.theme };
    }
}
