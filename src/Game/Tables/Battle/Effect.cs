namespace LanternMarch.Tables;

/// <summary>Visual effects, which code asks for by id, or an actor's animation by one of its events.</summary>
public sealed class Effect : TableBase<Effect, Effect.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
        internal readonly Dictionary<(string spineID, string eventName), Data> byEvent = [];

        internal override void MakeIndex()
        {
            foreach (var row in data.Values) byEvent.TryAdd((row.actorID, row.eventName), row);
        }
    }

    public sealed class Data
    {
        public string fxID = "";

        /// <summary>Its template, among the effects.</summary>
        public string prefabName = "";

        /// <summary>Whose animation shows it, and at which event; both empty if it is asked for by id.</summary>
        [RowOf(TableKind.ActorSpine, Optional = true)] public string actorID = "";
        public string eventName = "";

        public string boneName = "";
        public bool isFollow;
        public int sortOffset;
    }

    public static Data? Get(string fxID) => Find(Db.data, fxID, "FX Key Not Found {0}");

    public static string? GetPrefabName(string fxID)
    {
        if (Db.data.TryGetValue(fxID, out var row)) return row.prefabName;
        LogEx.W(Log.Table, "FX Key Not Found {0}", fxID);
        return null;
    }

    public static Data? GetDataWithEventName(string actorSpineID, string eventName) =>
        Db.byEvent.GetValueOrDefault((actorSpineID, eventName));
}
