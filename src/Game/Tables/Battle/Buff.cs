/*
 * Finds a buff kind's icon through an index that MakeIndex fills from the rows.
 */
namespace LanternMarch.Tables;

/// <summary>The icons of buffs.</summary>
public sealed class Buff : TableBase<Buff, Buff.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Data[] data = [];
        internal readonly Dictionary<BUFF, string> sprites = [];

        internal override void MakeIndex()
        {
            // If several rows share a kind, the first one's icon stays; a plain Add would throw at
            // the second.
            foreach (var row in data) sprites.TryAdd(row.buffKind, row.spriteName);
        }
    }

    public sealed class Data
    {
        public string id = "";
        public BUFF buffKind;
        [SpriteIn("UIStage")] public string spriteName = "";
    }

    /// <summary>Null for a kind that shows no icon.</summary>
    public static string? GetBuffSpriteName(BUFF buff) => Db.sprites.GetValueOrDefault(buff);
}
