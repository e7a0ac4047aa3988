/*
 * Checks references spot by spot: WhatIsNamedIsThere asks whether the row or sprite exists, and
 * FightersAreOnTheRightSide whether an actor is a hunter or an enemy as the record needs. Both
 * turn the value into an id through IdIn, and FindFault or TypeFor decides by what the spot leads
 * to.
 */
using System.Globalization;
using LanternMarch.Tables;
using static LanternMarch.ACTOR_TYPE;

namespace LanternMarch.Content.Checks;

/// <summary>Checks that whatever a field refers to is there: a row of another table, a picture, a sound.</summary>
static class ReferenceRules
{
    public static IEnumerable<Fault> WhatIsNamedIsThere(WrittenTables t, DrawnPictures pictures)
    {
        foreach (var spot in t.Spots)
        {
            if (spot.LeadsTo is not { } leadsTo) continue;
            var id = IdIn(spot);
            // These ids name nothing, so they are a fault unless the attribute is Optional, and
            // they are not looked up.
            if (id is "" or "0" or nameof(STAT.NONE))
            {
                if (!leadsTo.Optional) yield return spot.Wrong("is empty");
            }
            else if (FindFault(t, pictures, leadsTo, id) is { } missing) yield return spot.Wrong($"\"{id}\": {missing}");
        }
    }

    /// <summary>
    /// An id that isn't in Actor is passed over here, because WhatIsNamedIsThere reports it.
    /// </summary>
    public static IEnumerable<Fault> FightersAreOnTheRightSide(WrittenTables t)
    {
        var types = t.Rows<Actor.Data>().ToDictionary(row => row.Key, row => row.Data.actorType);
        return
            from spot in t.Spots
            let wanted = TypeFor(spot)
            where wanted != null && types.TryGetValue(IdIn(spot), out var type) && type != wanted
            select spot.Wrong($"\"{IdIn(spot)}\": {(wanted == HUNTER ? "a hunter" : "an enemy")} is expected");
    }

    /// <summary>
    /// The invariant culture keeps numeric ids in the form of the keys; null becomes "".
    /// </summary>
    static string IdIn(Spot spot) => Convert.ToString(spot.Value, CultureInfo.InvariantCulture)!;

    /// <summary>
    /// A kind of reference without an arm passes unchecked.
    /// </summary>
    static string? FindFault(WrittenTables t, DrawnPictures pictures, ReferenceAttribute leadsTo, string id) => leadsTo switch
    {
        TextIdAttribute => FindMissingRow(t, TableKind.Lang, id),
        RowOfAttribute { Table: var table } => FindMissingRow(t, table, id),
        SpriteInAttribute { Atlas: var atlas } => pictures.HasSprite(atlas, id) ? null : $"the atlas {atlas} has no such sprite",
        _ => null,
    };

    static string? FindMissingRow(WrittenTables t, TableKind table, string id) =>
        t.KeysOf(table).Contains(id) ? null : $"the table {table} has no such row";

    /// <summary>
    /// The first arm must stay first: it drops spots that don't lead to Actor, so the arms below
    /// can go by the record alone. Null means that either side will do.
    /// </summary>
    static ACTOR_TYPE? TypeFor(Spot spot) => spot switch
    {
        { LeadsTo: not RowOfAttribute { Table: TableKind.Actor } } => null,
        { Record: EnemySpecialSpawn.Data } => ENEMY,
        { Record: Themes.Data or Dialog.Data or Dialog.SetInfo or Skill.Data or Weapon.Data or ItemBox.Entry } => HUNTER,
        _ => null,
    };
}
