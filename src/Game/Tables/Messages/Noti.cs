/*
 * Finds the row of news kinds for an id; an unknown id is logged as an error and gives null, so
 * callers must check the result.
 */
namespace LanternMarch.Tables;

/// <summary>Which kinds of news light each red dot.</summary>
public sealed class Noti : TableBase<Noti, Noti.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        public NotiConKind[] kinds = [];
    }

    public static Data? Get(string id)
    {
        if (Db.data.TryGetValue(id, out var row)) return row;
        LogEx.E(Log.to, "Wrong ID {0}", id);
        return null;
    }
}
