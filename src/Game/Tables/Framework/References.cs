namespace LanternMarch.Tables;

/// <summary>
/// Where a table's field leads. The content check follows every one of them, so a new field is checked as soon as it
/// says what it names. An empty text or a 0 is a fault unless the reference is optional.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class ReferenceAttribute : Attribute
{
    public bool Optional { get; init; }
}

/// <summary>The id of a text in <see cref="Lang"/>.</summary>
public sealed class TextIdAttribute : ReferenceAttribute;

/// <summary>A key of another table; in a list, every element is one.</summary>
public sealed class RowOfAttribute(TableKind table) : ReferenceAttribute
{
    public TableKind Table { get; } = table;
}

/// <summary>A picture in one of the atlases.</summary>
public sealed class SpriteInAttribute(string atlas) : ReferenceAttribute
{
    public string Atlas { get; } = atlas;
}

/// <summary>For rows with references that no attribute can tell, because where they lead depends on the row.</summary>
public interface IHasReferences
{
    IEnumerable<(string field, ReferenceAttribute leadsTo, string id)> References { get; }
}
