using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>The six zones, areas on the field in which a hunter's skill goes on working.</summary>
static class ZoneTable
{
    public static void Fill(TableBook book)
    {
        void Add(string id, string effect, string projectile = "") => book.Get<Zone.DataSet>().data.Add(id, new()
        {
            id = id,
            prefabName = Templates.NameOf(id) + "Zone",
            effectID = effect,
            projectileID = projectile,
        });

        Add("exorcism", "exorcism_circle");
        Add("purification", "purification_light");
        Add("thunder", "thunder_cloud");
        Add("lightning", "thunder_hit");
        Add("deadBomb", "dead_bomb");
        Add("jadeBomb", "jade_bomb", projectile: "jadeBomb");
    }
}
