using LanternMarch.Tables;

namespace LanternMarch.Content.Designers;

public sealed class BuffCsv : CSVTable<Buff.DataSet>
{
    protected override void ParsingRow() => db.data =
    [
        .. db.data,
        new() { id = GetStr(), buffKind = GetEnum<BUFF>(), spriteName = GetStr() },
    ];
}
