using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>A row and where it stands.</summary>
sealed record Row<T>(TableKind Table, string Key, string Name, T Data)
{
    /// <summary>A fault in one field: write the field itself, as in row.Data.atk, and its name comes along.</summary>
    public Fault Wrong(object? value, string expected, [CallerArgumentExpression(nameof(value))] string field = "") =>
        new(Table, Name, $"{field.Split("Data.")[^1]} {Show(value)}: {expected}");

    /// <summary>A fault in the row as a whole.</summary>
    public Fault Wrong(string what) => new(Table, Name, what);

    static string Show(object? value) => value switch
    {
        string text => $"\"{text}\"",
        IEnumerable list => $"[{string.Join(", ", list.Cast<object>().Select(Show))}]",
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => $"{value}",
    };
}
