using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>One of the other processions: what is true of it at any time. Where it stands at a moment, <see cref="At"/> tells.</summary>
sealed class Procession
{
    const int FirstHalves = 1018000, SecondHalves = 1018100, Halves = 64;

    /// <summary>So many names can be made of two halves.</summary>
    internal const int MostNames = Halves * Halves;

    /// <summary>How often it is reborn, beside others that play as long.</summary>
    readonly double rebirthRate;

    readonly double duelsPerDay;
    readonly int name;

    /// <summary>The name follows from the chance that all processions share, so that no two have the same.</summary>
    internal Procession(SeededChance shared, int number, long firstDay)
    {
        (Number, FirstDay) = (number, firstDay);
        Chance = shared.For(number);
        Id = $"{Chance.For(0).Seed:x16}{number:x4}";
        // The number of names is a power of two, so an odd step meets each of them before any comes again.
        name = (int)((ulong)number * (shared.For(-1).Seed | 1) + shared.For(-2).Seed) & (MostNames - 1);
        Habits = new(Chance.For(1), firstDay);
        Skill = Chance.For(2).Between(0.6, 1.3);
        rebirthRate = Chance.For(3).Between(0.5, 1.4);
        duelsPerDay = Chance.For(4).Between(0, 20);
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

    /// <summary>How far it gets in an hour of play, as a factor on what is usual.</summary>
    internal double Skill { get; }

    /// <summary>For whatever else is drawn for it, by questions from 100 on.</summary>
    internal SeededChance Chance { get; }

    internal Standing At(long now) => new(this, now);

    internal int BestStageAt(long now) => UsualProgress.StageAfter(Habits.HoursAt(now) * Skill);

    /// <summary>How many duels it has fought so far. They are open to it from its first day on.</summary>
    internal int DuelsAt(long now) => (int)(Habits.DaysAt(now) * duelsPerDay);

    internal int RebirthsAt(long now) => UsualProgress.RebirthsAfter(Habits.HoursAt(now) * rebirthRate);
}
