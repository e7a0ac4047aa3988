namespace LanternMarch.Tables;

/// <summary>Where each template and skeleton is found, and which factory makes objects of it.</summary>
public sealed class ResourceInfo : TableBase<ResourceInfo, ResourceInfo.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
        internal Dictionary<string, string[]> byFactory = [];

        internal override void MakeIndex() =>
            byFactory = data.GroupBy(row => row.Value.factoryID, row => row.Key).ToDictionary(ids => ids.Key, ids => ids.ToArray());
    }

    public sealed class Data
    {
        public string id = "";

        /// <summary>The folder.</summary>
        public string path = "";

        /// <summary>Actor, Projectile, ZoneObject, or PoolObject: those stand ready in the pools from the start.</summary>
        public string factoryID = "";
    }

    public static Data? Get(string id) => Find(Db.data, id);
    public static string GetPath(string id) => Db.data[id].path;
    public static IReadOnlyList<string> GetIds(string factoryId) => Db.byFactory.GetValueOrDefault(factoryId, []);
}
