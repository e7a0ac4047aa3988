using System.Text.Json;
using System.Text.Json.Serialization;
using LanternMarch.UserData;

namespace LanternMarch.Network;

/// <summary>How requests and replies are written: like the record, and enums by their names.</summary>
public static class PacketJson
{
    public static readonly JsonSerializerOptions options = new(RecordJson.options) { Converters = { new JsonStringEnumConverter() } };
}
