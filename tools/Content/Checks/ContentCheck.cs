using System.Globalization;
using System.Reflection;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>
/// Looks for all faults in the tables: references that lead nowhere, and rules that the game's code relies on. Every
/// static method of this folder that takes the tables and answers with faults is a rule.
/// </summary>
static class ContentCheck
{
    public static List<Fault> Run(WrittenTables tables, DrawnPictures pictures) =>
    [
        .. ReferenceCheck.Run(tables, pictures)
            .Concat(Rules.SelectMany(rule => Ask(rule, tables, pictures)))
            .OrderBy(fault => fault.Table.ToString(), StringComparer.Ordinal),
    ];

    /// <summary>What is wrong and how much was looked at, for people.</summary>
    public static string Tell(WrittenTables tables, List<Fault> faults)
    {
        var lines = tables.Empty.Select(table => $"{table}: has no rows yet").Concat(faults.Select(fault => fault.ToString()));
        var count = faults.Count switch { 0 => "no fault", 1 => "1 fault", var n => $"{n} faults" };
        return string.Join('\n', lines.Append(string.Create(CultureInfo.InvariantCulture,
            $"{tables.TableCount} tables, {tables.RowCount:N0} rows, {count}")));
    }

    static IEnumerable<MethodInfo> Rules => typeof(ContentCheck).Assembly.GetTypes()
        .Where(type => type.Namespace == typeof(ContentCheck).Namespace)
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
        .Where(method => method.ReturnType == typeof(IEnumerable<Fault>));

    static List<Fault> Ask(MethodInfo rule, WrittenTables tables, DrawnPictures pictures)
    {
        try
        {
            object[] arguments = rule.GetParameters().Length == 1 ? [tables] : [tables, pictures];
            return [.. (IEnumerable<Fault>)rule.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null)!];
        }
        catch (UnwrittenTable)
        {
            return [];
        }
    }
}
