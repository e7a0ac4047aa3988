using LanternMarch.Content.Designers;
using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>The designers keep this one in a sheet of their own.</summary>
static class BuffTable
{
    public static void Fill(TableBook book) =>
        book.Get<Buff.DataSet>().data = DesignersTables.Read<Buff.DataSet>(new BuffCsv(), "Buff.tsv").data;
}
