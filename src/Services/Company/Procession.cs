using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>One of the company: what is true of it at any time. Where it stands at a moment, <see cref="At"/> tells.</summary>
sealed class Procession
{
    const int FirstHalves = 1018000, SecondHalves = 1018100, Halves = 64;

    /// <summary>So many names can be made of two halves.</summary>
    internal const int MostNames = Halves * Halves;

    /// <summary>How often it is reborn, beside others that play as long.</summary>
    readonly double haste;

    readonly double duelsPerDay;
    readonly int name;

    /// <summary>The names of a company follow from its own fate, so that no two are the same.</summary>
    internal Procession(Fate company, int number, long firstDay)
    {
        (Number, FirstDay) = (number, firstDay);
        Fate = company.For(number);
        Id = $"{Fate.For(0).Seed:x16}{number:x4}";
        // An odd step meets every name once before it comes round.
        name = (int)((ulong)number * (company.For(-1).Seed | 1) + company.For(-2).Seed) & (MostNames - 1);
        Habits = new(Fate.For(1), firstDay);
        Skill = Fate.For(2).Between(0.6, 1.3);
        haste = Fate.For(3).Between(0.5, 1.4);
        duelsPerDay = Fate.For(4).Between(0, 20);
    }

    internal int Number { get; }

    /// <summary>Looks like any player's.</summary>
    internal string Id { get; }

    /// <summary>In the player's language.</summary>
    internal string Name => StringTools.ToLang(FirstHalves + name % Halves) + StringTools.ToLang(SecondHalves + name / Halves);

    /// <summary>Whether that is its name in any language.</summary>
    internal bool IsCalled(string title) => Lang.Db.data[FirstHalves + name % Halves]
        .Zip(Lang.Db.data[SecondHalves + name / Halves], string.Concat).Contains(title, StringComparer.OrdinalIgnoreCase);

    /// <summary>When it set out, in milliseconds since 1970.</summary>
    internal long FirstDay { get; }

    internal Habits Habits { get; }

    /// <summary>What it makes of an hour, 1 being usual.</summary>
    internal double Skill { get; }

    /// <summary>For whatever else is drawn for it, by questions from 100 on.</summary>
    internal Fate Fate { get; }

    internal Standing At(long now) => new(this, now);

    internal int BestStageAt(long now) => UsualProgress.StageAfter(Habits.HoursAt(now) * Skill);

    /// <summary>All that it has fought in the ring, which opens on the first day.</summary>
    internal int DuelsAt(long now) => (int)(Habits.DaysAt(now) * duelsPerDay);

    internal int RebirthsAt(long now) => UsualProgress.RebirthsAfter(Habits.HoursAt(now) * haste);
}
