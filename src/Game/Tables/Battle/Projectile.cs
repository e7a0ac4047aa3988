namespace LanternMarch.Tables;

/// <summary>Everything that is shot or thrown.</summary>
public sealed class Projectile : TableBase<Projectile, Projectile.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string projID = "";
        [RowOf(TableKind.ResourceInfo)] public string prefabName = "";
        public MOVE_TYPE moveType;

        /// <summary>Six units a second for each 1 if it flies straight, flights a second in an arc.</summary>
        public float speed;
        public float curveHeight;

        [RowOf(TableKind.Effect, Optional = true)] public string muzzleFxID = "", bodyFxID = "", burstFxID = "";
        public bool isDodgable;
        public LOSE_TARGET loseTarget;
        public BURST_CONDITION burstCondition;
        public BURST_POINT burstPoint;
    }

    public static Data? Get(string projectileID) => Find(Db.data, projectileID);
}
