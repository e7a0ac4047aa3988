using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Something wrong in a table. Row and What together tell an author where to look and what was expected.</summary>
sealed record Fault(TableKind Table, string Row, string What)
{
    public override string ToString() => Row == "" ? $"{Table}: {What}" : $"{Table} {Row}, {What}";
}
