/*
 * Turns a ticket kind into the text that keys its record and its rule, and back, minding case,
 * with NONE as the usual fallback.
 */
namespace LanternMarch;

public static class TicketEx
{
    public static string ToStr(this TicketKind kind) => kind.ToString();

    /// <summary>Null for what is no ticket.</summary>
    public static Tables.Tickets.Data? GetTblData(this TicketKind kind) => Tables.Tickets.Get(kind.ToStr());

    public static TicketKind ToTicketKind(this string text, TicketKind defaultVal = TicketKind.NONE) =>
        PrimTools.ToEnum(text, defaultVal, ignoreCase: false);
}
