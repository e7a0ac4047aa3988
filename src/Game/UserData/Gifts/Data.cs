using LanternMarch.UserData;

namespace LanternMarch.Gift;

/// <summary>What the record keeps of a gift. Times are milliseconds since 1970.</summary>
public abstract class Data
{
    /// <summary>When it was last claimed; of a gift that comes again, 0 until a claim counts.</summary>
    public long created;
}

/// <summary>A gift that comes again. A claim counts from the next reading on, so reading changes the record.</summary>
public abstract class DataCount : Data, ILoggable
{
    /// <summary>How many claims count.</summary>
    public int count;

    /// <summary>A claim that doesn't count yet; 0 for none.</summary>
    public long claimed;

    public string LogPrefix() => Dbg.Prefix(nameof(Gift), GetType().Name);

    protected static T GetCurrent<T>(Gifts gifts, Kind kind) where T : DataCount, new()
    {
        if (gifts.ConvData<T>(kind.ToString()) is not { } gift)
            gifts[kind.ToString()] = gift = new();
        gift.CountClaim();
        return gift;
    }

    /// <summary>The item box of a gift's step.</summary>
    public static string MakeRewardId(Kind kind, int step) => $"{kind}{step:D2}";

    /// <summary>The step that comes next, from 0. Unsigned, so that a damaged count below zero gives a valid step too.</summary>
    protected int GetStep(int steps) => (int)((uint)count % (uint)steps);

    protected void CountClaim()
    {
        if (claimed <= 0)
            return;
        created = claimed;
        claimed = 0;
        count++;
    }
}
