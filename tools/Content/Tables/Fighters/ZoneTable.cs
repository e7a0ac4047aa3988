using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>The six places that hunters' skills leave on the field.</summary>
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
