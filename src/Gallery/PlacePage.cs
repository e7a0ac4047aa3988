using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>A team in a place, opposite the foes who live there.</summary>
static class PlacePage
{
    /// <summary>Each place in each of its looks, as "dosan_moon".</summary>
    internal static IEnumerable<(string Name, Action Build)> All =>
        from place in Place.All
        from variant in place.Variants
        select ($"{place.Name}_{variant.Name}".TrimEnd('_'), (Action)(() => Build(place, variant)));

    static readonly string[] team = ["barbarian", "assassin", "ronin", "witch", "demonHunter"];

    internal static void Build(Place place, PlaceVariant variant)
    {
        Scenery.Make(place, variant);
        foreach (var (i, hunter) in team.Index()) Figures.Add(hunter, -1.2f - i * 1.25f, i % 3 * -0.5f - 0.7f, "idle_01");
        foreach (var (i, foe) in FoesOf(place).Index()) Figures.Add(foe, 0.9f + i * 1.25f, i % 3 * -0.5f - 0.7f, "idle_01", isFoe: true);
    }

    /// <summary>In the ring and in the dungeon, those of the first hell.</summary>
    static IEnumerable<string> FoesOf(Place place)
    {
        var hell = Enum.TryParse<ENEMY_THEME_TYPE>(place.Name, out var theme) ? theme : ENEMY_THEME_TYPE.dosan;
        return Actor.Db.data.Values.Where(row => row.eThemeType == hell && row.size == ACTOR_SIZE.s)
            .Select(row => ActorSpine.Db.data[row.spineID].skeletonDataName);
    }
}
