using static LanternMarch.StringTools;

namespace LanternMarch;

// The texts, sounds and icons of the notifications. None is sent yet.
public sealed partial class NotificationMan
{
    public enum Kind { None = 0, ReviveEgg = 1, TicketFullPvp = 2, TicketFullMode = 3, TicketFullWeekDun = 4, TicketFullPortal = 5, Max = 6 }

    /// <summary>One notification, to be shown after remainedSec seconds.</summary>
    public sealed record Info(int id, Kind kind, int remainedSec, string title, string body, string sound, string icon)
    {
        public string soundWav => sound + ".wav";
    }

    int _idCounter;

    public Info NewInfo(Kind kind, int remainedSec) => new(
        ++_idCounter, kind, remainedSec, ToLang(1001500), MakeBodyString(kind), MakeSoundString(kind), MakeIconString(kind));

    public static string MakeBodyString(Kind kind) => kind switch
    {
        Kind.ReviveEgg => ToLang(Rands.PickOne<int>([1001510, 1001511, 1001512])),
        Kind.TicketFullPvp => ToLang(1001550),
        Kind.TicketFullMode => ToLang(1001560),
        Kind.TicketFullWeekDun => ToLang(1001570),
        Kind.TicketFullPortal => ToLang(1001580),
        _ => "",
    };

    public static string MakeSoundString(Kind kind) => kind switch
    {
        Kind.ReviveEgg => "noti_revive_egg",
        Kind.None or Kind.Max => "",
        _ => "noti_ticket_full",
    };

    public static string MakeIconString(Kind kind) => "";

    /// <summary>The kind whose text this is. Any unknown text counts as the egg's, which has several.</summary>
    public static Kind ParseKindFromBody(string body) =>
        body == "" ? Kind.None
        : body == ToLang(1001580) ? Kind.TicketFullPortal
        : body == ToLang(1001570) ? Kind.TicketFullWeekDun
        : body == ToLang(1001560) ? Kind.TicketFullMode
        : body == ToLang(1001550) ? Kind.TicketFullPvp
        : Kind.ReviveEgg;
}
