using System.Text.Json.Serialization;

namespace LanternMarch.Tables;

/// <summary>The readers of all tables, made by the compiler: reflection would cost most of the start-up time.</summary>
[JsonSourceGenerationOptions(
    IncludeFields = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(OfflineMode.DataSet), TypeInfoPropertyName = nameof(OfflineMode))]
public sealed partial class TableJson : JsonSerializerContext;
