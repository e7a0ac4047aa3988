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
    public static List<Fault> Run(WrittenTables tables, DrawnPictures pictures)
    {
        var (faults, exceptions) = (new List<Fault>(), new List<Exception>());
        foreach (var rule in Rules)
            try
            {
                faults.AddRange(Ask(rule, tables, pictures));
            }
            catch (Exception e)
            {
                exceptions.Add(e);
            }

        // A rule may throw because of a fault that another rule reports. Without any such fault, the rule itself is wrong.
        if (faults.Count == 0 && exceptions.Count > 0) throw new AggregateException(exceptions);
        return
        [
            .. faults.Distinct().GroupBy(fault => (fault.Table, fault.What)).Select(Merge)
                .OrderBy(fault => fault.Table.ToString(), StringComparer.Ordinal),
        ];
    }

    /// <summary>A fault that many rows share is reported in one line.</summary>
    static Fault Merge(IEnumerable<Fault> same) => same.Count() == 1
        ? same.First()
        : same.First() with { What = $"{same.First().What} (so in {same.Count()} rows)" };

    /// <summary>What is wrong and how much was looked at, for people.</summary>
    public static string Tell(WrittenTables tables, List<Fault> faults)
    {
        var count = faults.Count switch { 0 => "no fault", 1 => "1 fault", var n => $"{n} faults" };
        return string.Join('\n', faults.Select(fault => fault.ToString()).Append(string.Create(CultureInfo.InvariantCulture,
            $"{tables.TableCount} tables, {tables.RowCount:N0} rows, {count}")));
    }

    static IEnumerable<MethodInfo> Rules => typeof(ContentCheck).Assembly.GetTypes()
        .Where(type => type.Namespace == typeof(ContentCheck).Namespace)
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
        .Where(method => method.ReturnType == typeof(IEnumerable<Fault>));

    static IEnumerable<Fault> Ask(MethodInfo rule, WrittenTables tables, DrawnPictures pictures)
    {
        object[] arguments = rule.GetParameters().Length == 1 ? [tables] : [tables, pictures];
        return (IEnumerable<Fault>)rule.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
    }
}
