using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Numbers that can only be mistakes: negative ones, hours above 23.</summary>
static class NumberRules
{
    /// <summary>The only fields that may be negative. In a box, a negative count means boxes that are given unopened.</summary>
    static readonly HashSet<(Type, string)> mayFallBelow0 =
    [
        (typeof(Actor.Data), nameof(Actor.Data.rail_x)), (typeof(Actor.Data), nameof(Actor.Data.rail_y)),
        (typeof(Actor.Data), nameof(Actor.Data.stand_x)), (typeof(Actor.Data), nameof(Actor.Data.stand_y)),
        (typeof(Actor.Data), nameof(Actor.Data.rail_z)), (typeof(Effect.Data), nameof(Effect.Data.sortOffset)),
        (typeof(Stat.Data), nameof(Stat.Data.skillAddVals)), (typeof(Stat.Data), nameof(Stat.Data.skillBringerAddVals)),
        (typeof(ItemBox.Box), nameof(ItemBox.Box.count)),
    ];

    public static IEnumerable<Fault> NothingFallsBelow0(WrittenTables t) =>
        from spot in t.Spots
        where spot.Value is (< 0 or < 0L or < 0f or < 0.0) && !mayFallBelow0.Contains((spot.Record.GetType(), spot.Field))
        select spot.Wrong(FormattableString.Invariant($"{spot.Value}: 0 or more"));

    /// <summary>Values of Rules that must not be 0: the game divides by them, or a fight would end at once or never.</summary>
    static readonly HashSet<string> nothingGoesOnWithout =
    [
        nameof(Rules.Data.enemyStatPerSize), nameof(Rules.Data.enemyScalePerSize), nameof(Rules.Data.realSpdx2), nameof(Rules.Data.realSpdx3),
        nameof(Rules.Data.pvpBattleTime), nameof(Rules.Data.pvpHpRatio), nameof(Rules.Data.dunBattleTime), nameof(Rules.Data.maxItemLv),
        nameof(Rules.Data.teamNameLengthLimit), nameof(Rules.Data.sam2XFeeTerm), nameof(Rules.Data.giftDailyLoginStep),
    ];

    public static IEnumerable<Fault> NothingThatTheGameNeedsIs0(WrittenTables t) =>
        from spot in t.Spots
        where spot.Record is Rules.Data && spot.Value is 0 or 0f or 0.0 && nothingGoesOnWithout.Contains(spot.Field)
        select spot.Wrong($"{spot.Value}: above 0");

    public static IEnumerable<Fault> HoursAreThoseOfADay(WrittenTables t) =>
        from spot in t.Spots
        where spot.Field is nameof(Tables.Rules.Data.giftHourlyLoginStart) or nameof(Tickets.Data.resetTime) && spot.Value is > 23
        select spot.Wrong($"{spot.Value}: 0 to 23");
}
