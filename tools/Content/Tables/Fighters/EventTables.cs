using LanternMarch.Content.Sounds;
using LanternMarch.Tables;
using Effect = LanternMarch.Tables.Effect;

namespace LanternMarch.Content;

/// <summary>
/// What the events of animations show and play. An event is named for its effect or its sound, as fx_sword_hit or sf_bell;
/// the names below are for what looks or sounds alike in many animations. "fx_NAME_at_POINT" shows the effect on another point
/// or part of the figure than usual.
/// </summary>
static class EventTables
{
    /// <summary>The point under the figure, which goes along with leaps and lunges.</summary>
    public const string Ground = "root";

    static readonly string[] weapon = ["tip", "_shot_point", "_spit_point", "_trf_right_hand"], mouth = ["mouth", "_spit_point"], feet = [];

    /// <summary>On names its usual points, the best first; a figure that has none of them shows it at its feet.</summary>
    sealed record Look(string Strip, string[] On, bool Follows = false, int Order = 10);

    static readonly Dictionary<string, Look> looks = new()
    {
        ["slash"] = new("slash_short", weapon),
        ["slash_rising"] = new("slash_short_rising", weapon),
        ["smash"] = new("ground_crack", weapon),
        ["thud"] = new("dust_land", weapon),
        ["charge"] = new("ring", weapon, Follows: true),
        ["light"] = new("light_spear_burst", weapon),
        ["dust"] = new("dust_land", feet),
        ["rage"] = new("rage_aura", feet, Order: -10),
        ["whirl"] = new("whirl", feet, Follows: true),
        ["slash_wide"] = new("slash_wide", feet),
        // These effects belong to the beginning or end of a shot: the one of its flight would go on until somebody ends it.
        ["scream"] = new("great_scream_muzzle", mouth),
        ["gust"] = new("great_dust_puff_muzzle", weapon),
        ["dust_puff"] = new("great_dust_puff_burst", feet),
    };

    static readonly Dictionary<string, string> clips = new()
    {
        ["step"] = "steps",
        ["fall"] = "falls",
        ["swing"] = "blades",
        ["whirl"] = "whoosh",
        ["slam"] = "mace",
        ["charge"] = "wind",
        ["cast"] = "light",
        ["shoot"] = "arrows",
        ["chant"] = "ghosts",
    };

    public static void Fill(TableBook book)
    {
        var spines = book.Get<ActorSpine.DataSet>().data;
        foreach (var (spine, row) in spines)
            if (AnimatedFigures.Find(row.skeletonDataName) is { } script)
                foreach (var name in AnimatedFigures.EventsOf(script))
                    if (FindEffect(script, name) is { } effect)
                    {
                        (effect.fxID, effect.actorID) = ($"{spine}_{name["fx_".Length..]}", spine);
                        EffectTable.Add(book, effect);
                    }

        // Sounds ask for the actor, and large enemies share the small ones' skeletons.
        var id = SoundTable.FirstOfFighters;
        foreach (var (actor, row) in book.Get<Actor.DataSet>().data)
            if (AnimatedFigures.Find(spines[row.spineID].skeletonDataName) is { } script)
                foreach (var name in AnimatedFigures.EventsOf(script).Where(name => name.StartsWith("sf_", StringComparison.Ordinal)))
                    if (FindClip(name["sf_".Length..]) is { } clip) SoundTable.Add(book, id++, clip, clip == "steps" ? "Steps" : "Battle", actor, name);
    }

    /// <summary>What an event shows on a figure, and where; null for one that shows nothing.</summary>
    public static Effect.Data? FindEffect(AnimationScript figure, string eventName)
    {
        if (!eventName.StartsWith("fx_", StringComparison.Ordinal)) return null;
        var words = eventName["fx_".Length..].Split("_at_");
        if ((looks.GetValueOrDefault(words[0]) ?? FindStrip(words[0])) is not { } look) return null;
        return new()
        {
            prefabName = look.Strip,
            eventName = eventName,
            boneName = words.ElementAtOrDefault(1) ?? Array.Find(look.On, figure.Points.ContainsKey) ?? Ground,
            isFollow = look.Follows,
            sortOffset = look.Order,
        };
    }

    static Look? FindStrip(string name) => File.Exists(Sources.File("pictures", "effects", name + ".svg")) ? new(name, weapon) : null;

    static string? FindClip(string name) =>
        clips.GetValueOrDefault(name) ?? (Array.Exists(SoundList.Effects, effect => effect.Name == name) ? name : null);
}
