namespace LanternMarch.Tables;

/// <summary>Every sound and piece of music.</summary>
public sealed class Sound : TableBase<Sound, Sound.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<int, Data> data = [];
        internal readonly Dictionary<(string actorID, string eventName), Data> byEvent = [];

        internal override void MakeIndex()
        {
            foreach (var row in data.Values) byEvent.TryAdd((row.actorID, row.spineEventName), row);
        }
    }

    public sealed class Data
    {
        public int id;

        /// <summary>The clip's name.</summary>
        public string resource = "";

        /// <summary>Whose animation plays it, and at which event; both empty for other sounds.</summary>
        [RowOf(TableKind.Actor, Optional = true)] public string actorID = "";
        public string spineEventName = "";

        /// <summary>Master, Bgm or Sfx, and a group within it.</summary>
        public string mixer = "", mixerGroup = "";
    }

    public static Data? GetData(int id) => Db.data.GetValueOrDefault(id);
    public static string? GetResName(int id) => GetData(id)?.resource;

    public static Data? GetDataWithEventName(string actorID, string eventName) =>
        Db.byEvent.GetValueOrDefault((actorID, eventName));
}
