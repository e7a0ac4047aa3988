using System.Text.Json.Serialization;
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>
/// How often one kind of gate may be passed. Free tickets come back with time, which is worked out when someone asks.
/// Times are milliseconds since 1970.
/// </summary>
public sealed class Ticket
{
    /// <summary>The name of a <see cref="TicketKind"/>.</summary>
    public string kind = "";

    /// <summary>Where the free tickets stand: the start of the recharge that runs, or the last reset.</summary>
    public long ts;

    /// <summary>Free tickets.</summary>
    public int tc;

    /// <summary>Bought and given ones. They are spent first, and leave less room for free ones.</summary>
    public int ac;

    /// <summary>How many were bought since the last refill, which makes the next ones dearer.</summary>
    public int bc;

    [JsonIgnore] public TicketKind ticketKind => kind.ToTicketKind();

    [JsonIgnore]
    public Tickets.Data tbl => Tickets.Get(kind)
        ?? throw new InvalidOperationException($"There is no rule for tickets of the kind \"{kind}\".");

    public static Ticket New(string kind) => new() { kind = kind };

    public bool IsRechargableKind() => tbl.IsRechargableKind();
    public bool IsResetKind() => tbl.IsResetKind();

    // Both count what time has brought first: added tickets leave less room for free ones, and a refill forgets purchases.
    public void AddTicket(int count, long now)
    {
        CatchUp(now);
        ac += count;
    }

    public void BuyTicket(int count, long now)
    {
        AddTicket(count, now);
        if (!IsBeforeRefill(now)) bc += count;
    }

    /// <summary>Spends a ticket; false if there is none.</summary>
    public bool UseTicket(long now)
    {
        CatchUp(now);
        if (tc + ac < 1)
            return false;
        if (ac >= 1)
            ac--;
        else if (!IsBeforeRefill(now))
            tc--;
        return true;
    }

    public int CalcTotalCount(long now) => CalcFreeCount(now) + ac;

    public int CalcFreeCount(long now)
    {
        if (tbl.IsRechargableKind())
            CalcIncTicket(now);
        else
            CalcResetTicket(now);
        return tc;
    }

    /// <summary>Jewels for so many more.</summary>
    public int CalcBuyPrice(int count, long now)
    {
        CatchUp(now);
        return tbl.CalcBuyPrice(bc, count);
    }

    /// <summary>Until the next free ticket or the next refill. Exact once the count is up to date.</summary>
    public long GetRemainedSec(long now) => tbl.GetRemainedSec(now, ts);

    /// <summary>The time base from which so many tickets have recharged by now.</summary>
    public long CalcTsForCount(long now, int count) => now - count * tbl.incCycleMil;

    /// <summary>What a reply tells happened before the last look, and must not turn the ticket back to then.</summary>
    void CatchUp(long now)
    {
        if (now > ts)
            CalcFreeCount(now);
    }

    /// <summary>A reply may tell of the day before: the refill has replaced its free tickets, and forgotten its purchases.</summary>
    bool IsBeforeRefill(long now) => IsResetKind() && now < ts;

    void CalcIncTicket(long now)
    {
        if (now - ts <= -TimeTools.ONE_SEC_MIL)
            ts = now; // it lay in the future
        var cycles = (now - ts) / TimeTools.ONE_SEC_MIL / tbl.incCycleSec;
        var room = tbl.incMax - ac - tc;
        if (room > 0)
            tc += (int)Math.Min(cycles, room);
        ts += cycles * tbl.incCycleMil;
    }

    void CalcResetTicket(long now)
    {
        if (now < tbl.CalcNextResetTime(ts))
            return;
        ts = tbl.CalcLastResetTime(now);
        tc = tbl.incAmount;
        if (tbl.buyCountLimit > 0)
            bc = 0;
    }
}
