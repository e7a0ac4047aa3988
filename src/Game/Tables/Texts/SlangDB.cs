/*
 * Keeps the word list as an array read from Db, handed out whole or one row at a time.
 */
namespace LanternMarch.Tables;

/// <summary>Words that players may not write.</summary>
public sealed class SlangDB : TableBase<SlangDB, SlangDB.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Data[] data = [];
    }

    public sealed class Data
    {
        public int index;
        public string word = "";
    }

    public static IReadOnlyList<Data> Get() => Db.data;

    /// <summary>
    /// The argument is a place in the array, not a row's own index field; outside the array it logs
    /// an error and gives null.
    /// </summary>
    public static Data? Get(int index)
    {
        if (PrimTools.HasIndex(Db.data, index)) return Db.data[index];
        LogEx.E(Log.to, "Index Error {0}", index);
        return null;
    }
}
