/*
 * Holds the fixed facts of the hunters in one list and derives from it the lookups from id to
 * code, code to id and id to traits. The Collect methods filter the list itself and so keep its
 * order. Unknown ids and codes give an empty string or Attr.None instead of an exception. Weapons
 * builds and splits its ids with these codes.
 */
using System.Collections.Frozen;
using System.Collections.Immutable;

namespace LanternMarch.UserData;

/// <summary>The ids, codes and traits of the thirteen hunters, the same for every player.</summary>
public partial class Hunters
{
    [Flags]
    public enum Attr
    {
        None = 0,

        /// <summary>Marches in the first line-up.</summary>
        intro = 1,

        /// <summary>Owned from the start.</summary>
        init = 2,

        buyable = 4,

        /// <summary>Fights, and so has weapons and skills.</summary>
        combat = 256,
    }

    public const string bringer = "bringer", darkKnight = "darkKnight", assassin = "assassin", rakshasa = "rakshasa",
        exorcist = "exorcist", voodooDoctor = "voodooDoctor", demonHunter = "demonHunter", witch = "witch", gumiho = "gumiho",
        barbarian = "barbarian", inquisitor = "inquisitor", ronin = "ronin", fallenAngel = "fallenAngel";

    /// <summary>
    /// Must stand above the lookups below: static initializers run in textual order, and they would
    /// otherwise enumerate an array not yet set. Ids and codes serve as keys, so each must be
    /// unique.
    /// </summary>
    static readonly ImmutableArray<(string id, string code, Attr attr)> facts =
    [
        (bringer, "BR", Attr.intro | Attr.init),
        (darkKnight, "DK", Attr.combat | Attr.intro | Attr.init),
        (assassin, "AS", Attr.combat | Attr.init),
        (rakshasa, "RS", Attr.combat | Attr.buyable),
        (exorcist, "EX", Attr.combat | Attr.init),
        (voodooDoctor, "VD", Attr.combat | Attr.init),
        (demonHunter, "DM", Attr.combat | Attr.buyable),
        (witch, "WC", Attr.combat | Attr.buyable),
        (gumiho, "GM", Attr.combat | Attr.buyable),
        (barbarian, "BB", Attr.combat | Attr.buyable),
        (inquisitor, "IQ", Attr.combat | Attr.buyable),
        (ronin, "RN", Attr.combat | Attr.buyable),
        (fallenAngel, "FA", Attr.combat | Attr.buyable),
    ];

    static readonly FrozenDictionary<string, string> codes = facts.ToFrozenDictionary(f => f.id, f => f.code);

    /// <summary>
    /// Lets a slice of a weapon id be looked up without allocating a string. Case counts: "DK" is
    /// found, "dk" isn't.
    /// </summary>
    static readonly FrozenDictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> idsByCode =
        facts.ToFrozenDictionary(f => f.code, f => f.id).GetAlternateLookup<ReadOnlySpan<char>>();

    public static IReadOnlyDictionary<string, Attr> attrs { get; } = facts.ToFrozenDictionary(f => f.id, f => f.attr);

    /// <summary>
    /// An unknown id gives Attr.None, so CanCombat is false for it.
    /// </summary>
    public static Attr GetAttr(string hunterId) => attrs.GetValueOrDefault(hunterId);
    public static bool CanCombat(string hunterId) => GetAttr(hunterId).HasFlag(Attr.combat);

    /// <summary>The hunters with all of these traits, in the game's usual order.</summary>
    public static List<string> CollectHunters(Attr attr) => [.. facts.Where(f => f.attr.HasFlag(attr)).Select(f => f.id)];

    /// <summary>
    /// None filters nothing, since HasFlag is true for a zero flag.
    /// </summary>
    public static List<string> CollectAllHunters(bool combatOnly) => CollectHunters(combatOnly ? Attr.combat : Attr.None);
    /// <summary>
    /// Both bits are required when combined: bringer has init but not combat, so combatOnly leaves
    /// darkKnight, assassin, exorcist and voodooDoctor.
    /// </summary>
    public static List<string> CollectInitHunters(bool combatOnly) => CollectHunters(combatOnly ? Attr.combat | Attr.init : Attr.init);
    public static List<string> CollectIntroHunters() => CollectHunters(Attr.intro);

    /// <summary>The hunter whose weapons and skills begin with this code; empty for an unknown one.</summary>
    public static string ToHunterId(ReadOnlySpan<char> code) => idsByCode.TryGetValue(code, out var id) ? id : "";

    public static string ToHunterCode(string hunterId) => codes.GetValueOrDefault(hunterId, "");
}
