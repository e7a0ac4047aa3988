namespace LanternMarch.Tables;

/// <summary>
/// How whatever is counted looks and is called: by the names of <see cref="AssetKind"/>, <see cref="BigsetKind"/> and
/// <see cref="TicketKind"/>, and by the ids of user buffs.
/// </summary>
public sealed class Assets : TableBase<Assets, Assets.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string assetID = "";
        [SpriteIn("UICommon")] public string spriteName = "";
        [TextId] public int nameLangID;
    }

    public static Data? Get(string assetID) => Find(Db.data, assetID);
    public static Data? Get(TicketKind kind) => Get(kind.ToString());
    public static Sprite? GetSprite(string id) => DynamicResourceManager.GetAssetSprite(Db.data[id].spriteName);
}
