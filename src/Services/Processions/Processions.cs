using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>
/// The other processions on the road, about a thousand. All of them are invented: each is a function of the saved game's seed, its number
/// and a moment, and nothing of it is stored or played.
/// </summary>
sealed class Processions
{
    /// <summary>Saved games hold their beginning under this name.</summary>
    const string Beginning = "company";

    /// <summary>So many were on the road before the player, the first of them so many days before.</summary>
    const int Elders = 900, OldestDays = 420;

    const double NewPerDay = 1.5;

    readonly Procession[] all;
    readonly Dictionary<string, Procession> byId;

    internal Processions(int seed, long firstDay)
    {
        FirstDay = firstDay;
        var chance = Chance = new SeededChance((ulong)seed);
        all = [.. Enumerable.Range(0, Procession.MostNames).Select(number => new Procession(chance, number, BeginningOf(number, firstDay, chance)))];
        byId = all.ToDictionary(procession => procession.Id);
    }

    /// <summary>
    /// Those that belong to a saved game. They begin with the first call; if the clock has been set back to before that, they begin anew.
    /// </summary>
    internal static Processions Of(Store store, int seed)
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

    /// <summary>For what is drawn for all of them together, by negative keys: the others are the processions' numbers.</summary>
    internal SeededChance Chance { get; }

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
    internal bool IsNameTaken(string name) => Array.Exists(all, procession => procession.IsCalled(name));

    /// <summary>
    /// Most of those before the player set out only shortly before him: so he has others of his strength around him from his first hour on.
    /// </summary>
    static long BeginningOf(int number, long firstDay, SeededChance chance)
    {
        var days = number < Elders
            ? -OldestDays * Math.Pow((Elders - number - chance.For(-3).For(number).Share) / Elders, 3)
            : (number - Elders + chance.For(-3).For(number).Share) / NewPerDay;
        return firstDay + (long)(days * TimeTools.ONE_DAY_MIL);
    }

    sealed class Founding
    {
        public int seed;
        public long firstDay;
    }
}
