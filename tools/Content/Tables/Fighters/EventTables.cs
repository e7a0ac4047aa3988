using System.Globalization;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>What the events of animations show and play.</summary>
static class EventTables
{
    sealed record Look(string Strip, string Bone = "", bool Follows = false, int Order = 10);

    /// <summary>What stands behind "fx_".</summary>
    static readonly Dictionary<string, Look> looks = new()
    {
        ["slash"] = new("slash_short"),
        ["slash_rising"] = new("slash_rising"),
        ["whirl"] = new("slash_wide"),
        ["sweep"] = new("axe_sweep"),
        ["smash"] = new("ground_crack"),
        ["charge"] = new("ring", Follows: true, Order: -10),
        ["rage"] = new("rage_aura", Follows: true, Order: -10),
        ["dust"] = new("dust_land"),
        ["light"] = new("soft_glow"),
    };

    /// <summary>What stands behind "sf_", and its clip.</summary>
    static readonly Dictionary<string, string> clips = new()
    {
        ["step"] = "steps",
        ["fall"] = "falls",
        ["swing"] = "whoosh",
        ["whirl"] = "whoosh",
        ["slam"] = "mace",
        ["charge"] = "wind",
        ["roar"] = "roar",
    };

    public static void Fill(TableBook book)
    {
        foreach (var spine in book.Get<ActorSpine.DataSet>().data.Keys)
            foreach (var (name, look) in looks) AddEffect(book, spine, name, look);

        var id = SoundTable.FirstOfFighters;
        foreach (var actor in book.Get<Actor.DataSet>().data.Keys)
            foreach (var (name, clip) in clips) SoundTable.Add(book, id++, clip, "Battle", actor, "sf_" + name);
    }

    static void AddEffect(TableBook book, string spine, string name, Look look) => EffectTable.Add(book, new()
    {
        fxID = $"{spine}_{name}",
        prefabName = look.Strip,
        actorID = spine,
        eventName = "fx_" + name,
        boneName = look.Bone,
        isFollow = look.Follows,
        sortOffset = look.Order,
    });
}
