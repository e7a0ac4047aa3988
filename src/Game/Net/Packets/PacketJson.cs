/*
 * Turns packets into JSON and back with one shared set of options, so that both directions agree
 * on the format.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using LanternMarch.UserData;

namespace LanternMarch.Network;

/// <summary>How requests and replies are written: like the record, and enums by their names.</summary>
public static class PacketJson
{
    /// <summary>
    /// The initializer adds the enum converter to those copied from the record's options; it
    /// doesn't replace them.
    /// </summary>
    public static readonly JsonSerializerOptions options = new(RecordJson.options) { Converters = { new JsonStringEnumConverter() } };

    /// <summary>
    /// The value must not be null: its runtime type decides which fields are written, so a subclass
    /// keeps its own.
    /// </summary>
    public static string Write(object value) => JsonSerializer.Serialize(value, value.GetType(), options);
    public static JsonElement ToElement(object value) => JsonSerializer.SerializeToElement(value, value.GetType(), options);
    public static object Read(string json, Type type) => JsonSerializer.Deserialize(json, type, options)!;
    public static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, options)!;
}
