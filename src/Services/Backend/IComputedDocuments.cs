using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>Documents that nobody wrote: they are computed when somebody asks. What is stored under the same path comes first.</summary>
interface IComputedDocuments
{
    /// <summary>Null for a path that means nothing here.</summary>
    JsonElement? Get(string path);

    /// <summary>A collection's documents by their ids. Whoever asks applies the query; this may use it to compute less.</summary>
    IEnumerable<KeyValuePair<string, JsonElement>> Find(string collection, Query query);
}
