using System.Text.Json;

namespace LanternMarch.Tables;

/// <summary>How tables are written, for those who make them. <see cref="TableReader"/> reads them again.</summary>
public static class TableJson
{
    public static readonly JsonSerializerOptions options = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public static byte[] Write(DataBase rows) => JsonSerializer.SerializeToUtf8Bytes(rows, rows.GetType(), options);
}
