/*
 * Ties a zone's id to its template and, where given, to an effect and a projectile; an ActorAction
 * row points here by its zoneID, and Get looks the row up.
 */
namespace LanternMarch.Tables;

/// <summary>What an action leaves on the ground: circles, clouds, bombs.</summary>
public sealed class Zone : TableBase<Zone, Zone.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        [RowOf(TableKind.ResourceInfo)] public string prefabName = "";
        [RowOf(TableKind.Effect, Optional = true)] public string effectID = "";
        [RowOf(TableKind.Projectile, Optional = true)] public string projectileID = "";
    }

    public static Data? Get(string id) => Find(Db.data, id);
}
