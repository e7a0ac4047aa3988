/*
 * Reports a fault without a row for each table in WrittenTables.Empty.
 */
namespace LanternMarch.Content.Checks;

static class TableRules
{
    public static IEnumerable<Fault> EveryTableHasRows(WrittenTables t) => t.Empty.Select(table => new Fault(table, "", "has no rows"));
}
