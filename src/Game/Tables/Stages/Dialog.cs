namespace LanternMarch.Tables;

/// <summary>What the hunters say to each other on the march.</summary>
public sealed partial class Dialog : TableBase<Dialog, Dialog.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];

        /// <summary>The lines by the talk they belong to.</summary>
        public Dictionary<DialogKind, DialogSet> sets = [];

        public void AddSet(DialogKind type) => sets.TryAdd(type, new DialogSet());
    }

    public sealed class Data
    {
        public string id = "";
        public DialogKind kind;
        public string setID = "";
        [TextId] public int talkLangID;
        [RowOf(TableKind.Actor)] public string hunterID = "";

        /// <summary>Seconds before the line, and how long it stays.</summary>
        public float delay, duration;

        /// <summary>Seconds until all letters stand; -1 for at once, 0 for the usual speed.</summary>
        public float typingDelay;

        /// <summary>Where a line of <see cref="DialogKind.Choban"/> is spoken.</summary>
        public int stage;
    }

    public static Data? Get(string id) => Find(Db.data, id);
}
