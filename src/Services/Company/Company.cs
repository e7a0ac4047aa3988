using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>
/// The other processions on the road, about a thousand. All of them are invented: each is a function of the saved game's seed, its number
/// and a moment, and nothing of it is stored or played.
/// </summary>
sealed class Company
{
    const string Beginning = "company";

    /// <summary>So many were on the road before the player, the first of them so many days before.</summary>
    const int Elders = 900, OldestDays = 420;

    const double NewPerDay = 1.5;

    readonly Procession[] all;
    readonly Dictionary<string, Procession> byId;

    internal Company(int seed, long firstDay)
    {
        FirstDay = firstDay;
        var fate = Fate = new Fate((ulong)seed);
        all = [.. Enumerable.Range(0, Procession.MostNames).Select(number => new Procession(fate, number, BeginningOf(number, firstDay, fate)))];
        byId = all.ToDictionary(procession => procession.Id);
    }

    /// <summary>The one that belongs to a saved game. The first to ask founds it, and so does whoever comes from before that.</summary>
    internal static Company Of(Store store, int seed)
    {
        var now = ConvertJsTime.ToJsTime(Time.UtcNow);
        var founding = store.Get(Beginning) is { } json ? PacketJson.Read<Founding>(json) : new() { seed = seed, firstDay = long.MaxValue };
        if (founding.firstDay > now)
        {
            founding.firstDay = now;
            store.Write(new Dictionary<string, string?> { [Beginning] = PacketJson.Write(founding) });
        }
        return new(founding.seed, founding.firstDay);
    }

    /// <summary>For whatever is drawn for all of them together, by negative questions.</summary>
    internal Fate Fate { get; }

    /// <summary>The player's first day among them, in milliseconds since 1970.</summary>
    internal long FirstDay { get; }

    /// <summary>All that have set out by then, the oldest first.</summary>
    internal ReadOnlySpan<Procession> At(long now)
    {
        var (from, to) = (0, all.Length);
        while (from < to)
        {
            var middle = (from + to) / 2;
            if (all[middle].FirstDay <= now) from = middle + 1;
            else to = middle;
        }
        return all.AsSpan(0, from);
    }

    /// <summary>Those of them who have played within the week before.</summary>
    internal IEnumerable<Procession> ListActiveAt(long now) =>
        At(now).ToArray().Where(who => who.Habits.LastSeenAt(now) > now - Week.Length);

    /// <summary>Null for somebody else's id.</summary>
    internal Procession? Find(string id) => byId.GetValueOrDefault(id);

    /// <summary>Whether one of them has this name, or will have it one day.</summary>
    internal bool Bears(string name) => Array.Exists(all, procession => procession.IsCalled(name));

    /// <summary>Those who begin late are many at first: the player has company from his first hour on.</summary>
    static long BeginningOf(int number, long firstDay, Fate fate)
    {
        var days = number < Elders
            ? -OldestDays * Math.Pow((Elders - number - fate.For(-3).For(number).Share) / Elders, 3)
            : (number - Elders + fate.For(-3).For(number).Share) / NewPerDay;
        return firstDay + (long)(days * TimeTools.ONE_DAY_MIL);
    }

    sealed class Founding
    {
        public int seed;
        public long firstDay;
    }
}
