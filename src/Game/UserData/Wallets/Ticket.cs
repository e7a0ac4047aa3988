using System.Text.Json.Serialization;
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>
/// The player's tickets of one kind. Free ones come back with time, which is worked out when someone asks.
/// Times are milliseconds since 1970.
/// </summary>
public sealed class Ticket
{
    /// <summary>The name of a <see cref="TicketKind"/>.</summary>
    public string kind = "";

    /// <summary>The time up to which free tickets are counted: the start of the current recharge, or the last reset.</summary>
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

    // Both first count the free tickets that came back by now: added ones leave less room for them, and a refill forgets purchases.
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

    /// <summary>What so many more tickets cost, in jewels.</summary>
    public int CalcBuyPrice(int count, long now)
    {
        CatchUp(now);
        return tbl.CalcBuyPrice(bc, count);
    }

    /// <summary>Seconds until the next free ticket or the next refill. Exact after <see cref="CalcFreeCount"/>.</summary>
    public long GetRemainedSec(long now) => tbl.GetRemainedSec(now, ts);

    /// <summary>The time base from which so many tickets have recharged by now.</summary>
    public long CalcTsForCount(long now, int count) => now - count * tbl.incCycleMil;

    /// <summary>Does nothing for a time before the last count: a reply tells of the past, and must not turn the ticket back.</summary>
    void CatchUp(long now)
    {
        if (now > ts)
            CalcFreeCount(now);
    }

    /// <summary>A reply may tell of the day before: since then a refill has replaced free tickets and forgotten purchases.</summary>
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
