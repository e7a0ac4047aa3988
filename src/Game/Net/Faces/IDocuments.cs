using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>JSON objects by paths such as "quests/userId". What stands before the last slash is their collection.</summary>
public interface IDocuments
{
    /// <summary>Null if there is none.</summary>
    Task<JsonElement?> Get(string path);

    /// <summary>The documents of a collection by their ids.</summary>
    Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> Find(string collection, Query query);

    /// <summary>Changes fields of a document that must exist; a dot leads into one. Null removes it, a <see cref="Plus"/> adds.</summary>
    Task Update(string path, IReadOnlyDictionary<string, object?> fields);

    /// <summary>Writes these fields, and those within them, over the document's. It is made if need be.</summary>
    Task Merge(string path, object fields);

    Task Delete(string path);
}

/// <summary>Which documents, in which order. Conditions that are left out don't count.</summary>
public sealed record Query
{
    public (string Field, object Value)? Is { get; init; }
    public (string Field, long Value)? Above { get; init; }

    /// <summary>The field whose highest values come first.</summary>
    public string? Highest { get; init; }

    public int Limit { get; init; } = int.MaxValue;
}

/// <summary>Adds to a number that the backend holds, whatever it is by the time of the write.</summary>
public readonly record struct Plus(long Amount);
