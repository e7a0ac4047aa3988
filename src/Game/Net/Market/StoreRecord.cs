using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>A purchase in the form in which the store reports it.</summary>
public sealed record StoreRecord
{
    public string store_product_id { get; init; } = "";
    public string transaction_id { get; init; } = "";
    public string pay_id { get; init; } = "";
    public string? error_code { get; init; }

    /// <summary>Set if another member of the publisher paid for it.</summary>
    public string? wrong_member { get; init; }

    /// <summary>A message of the store holds one, or several, or none.</summary>
    internal static StoreRecord[] ReadAll(string msg)
    {
        try
        {
            var value = JsonElement.Parse(msg).GetProperty("value");
            return value.ValueKind switch
            {
                JsonValueKind.Array => value.Deserialize<StoreRecord[]>()!,
                JsonValueKind.Object => [value.Deserialize<StoreRecord>()!],
                _ => [],
            };
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException) { return []; }
    }
}
