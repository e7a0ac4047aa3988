namespace LanternMarch.Tables;

/// <summary>How each kind of ticket comes back, and what more of them cost. Times are milliseconds since 1970.</summary>
public sealed class Tickets : TableBase<Tickets, Tickets.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        /// <summary>The name of a <see cref="TicketKind"/>.</summary>
        [RowOf(TableKind.Assets)] public string kind = "";

        /// <summary>What a kind that resets has after each reset.</summary>
        public int incAmount;

        /// <summary>What a kind that recharges has at most.</summary>
        public int incMax;

        /// <summary>Minutes for each recharged ticket. Below 1, the kind resets daily instead.</summary>
        public int incCycle;

        /// <summary>The hour of the reset, in UTC.</summary>
        public int resetTime;

        /// <summary>Jewels: for the first ticket, what each further one adds, and the most for one.</summary>
        public int buyPriceA, buyPriceInc, buyPriceMax;

        public int buyCountLimit;

        public long incCycleSec => incCycle * 60L;
        public long incCycleMil => incCycle * TimeTools.ONE_MIN_MIL;

        public bool IsRechargableKind() => incCycle > 0;
        public bool IsResetKind() => !IsRechargableKind();

        /// <summary>Seconds until the next free ticket, when ts was the last charge.</summary>
        public long GetRemainedSec(long now, long ts) =>
            IsResetKind() ? (CalcNextResetTime(now) - now) / TimeTools.ONE_SEC_MIL : CalcNextRechargeSec(now, ts);

        public long CalcNextRechargeSec(long now, long ts)
        {
            var elapsed = (now - ts) / TimeTools.ONE_SEC_MIL;
            return elapsed < 1 ? 0 : incCycleSec - elapsed % incCycleSec;
        }

        /// <summary>At the very moment of a reset, it is tomorrow's.</summary>
        public long CalcNextResetTime(long now) =>
            ConvertJsTime.ToJsTime(TimeTools.GetNextTime(ConvertJsTime.ToDateTime(now), resetTime, 0, 0));

        public long CalcLastResetTime(long now) => CalcNextResetTime(now) - TimeTools.ONE_DAY_MIL;

        public int CalcBuyPrice(int alreadyBoughtCount, int buyCount)
        {
            var price = 0;
            for (var bought = alreadyBoughtCount; bought < alreadyBoughtCount + buyCount; bought++)
                price += Math.Min(buyPriceA + bought * buyPriceInc, buyPriceMax);
            return price;
        }

        public int GetMaxRefillCntForUI() => IsResetKind() ? incAmount : incMax;
    }

    /// <summary>Null for what is no ticket.</summary>
    public static Data? Get(string kind) => Db.data.GetValueOrDefault(kind);
}
