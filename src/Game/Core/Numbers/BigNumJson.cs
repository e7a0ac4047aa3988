/*
 * Writes a BigNum as an object with v and u, and reads it back token by token. The two may come in
 * either order, one that is missing counts as zero, and unknown properties are skipped with all
 * they contain.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternMarch;

/// <summary>{"v":1.5,"u":1}. Written by hand because tables hold thousands: it reads them in half the serializer's own time.</summary>
internal sealed class BigNumJson : JsonConverter<BigNum>
{
    public override void Write(Utf8JsonWriter writer, BigNum num, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WriteNumber("v"u8, num.v);
        writer.WriteNumber("u"u8, num.u);
        writer.WriteEndObject();
    }

    public override BigNum Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException("""A big number is written as {"v":1.5,"u":1}.""");

        double value = 0;
        uint unit = 0;
        // Ends on the closing brace, where the serializer expects a converter to leave the reader.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var isValue = reader.ValueTextEquals("v"u8);
            var isUnit = reader.ValueTextEquals("u"u8);
            // Steps from the name to its value, so the name must be compared before this.
            reader.Read();
            if (isValue)
                value = reader.GetDouble();
            else if (isUnit)
                unit = reader.GetUInt32();
            else
                reader.Skip();
        }
        // The constructor normalises: v 1500 with u 0 becomes 1.5 with unit 1.
        return new(value, unit);
    }
}
