/*
 * Checks the loading of tables: failures must name their table, and every TableKind must have one.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class TableManTests
{
    [Fact]
    public void A_missing_or_broken_table_stops_the_load_with_its_name_and_the_cause()
    {
        var folder = Directory.CreateTempSubdirectory();
        // A TableInfo of its own keeps the failed loads away from the tables that the whole
        // process shares.
        var info = new TableInfo(ResKind.Resources, RefKind.Client, new OfflineMode());

        var missing = Assert.Throws<InvalidDataException>(() => info.Load(new ContentFolder(folder.FullName)));
        Assert.Contains("'OfflineMode'", missing.Message);

        Directory.CreateDirectory(Path.Combine(folder.FullName, "Tables"));
        // "mx" is an unknown field. It has to stop the load, or a misspelt name would pass
        // unnoticed with its value lost.
        File.WriteAllText(Path.Combine(folder.FullName, "Tables", "OfflineMode.json"), """{"version":"1","data":[{"min":60,"mx":90}]}""");
        var broken = Assert.Throws<InvalidDataException>(() => info.Load(new ContentFolder(folder.FullName)));
        Assert.Contains("data: There is no field \"mx\"", broken.Message);
        // A failed load leaves no half-read table behind.
        Assert.Null(info.instance);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Every_kind_of_table_is_read_and_fourteen_by_both_sides()
    {
        // Max only ends the enum. Order makes the comparison independent of the list's order, yet
        // a kind that is missing or listed twice still fails.
        Assert.Equal(Enum.GetValues<TableKind>().Except([TableKind.Max]), TableMan.In.All.Select(table => table.tableKind).Order());
        Assert.Equal(14, TableMan.In.All.Count(table => table.refKind == RefKind.Both));
    }
}
