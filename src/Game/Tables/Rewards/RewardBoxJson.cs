/*
 * Turns a bag into JSON and back, one property for each part that holds something. Write and
 * ReadPart both take the property names from the bag's fields, so renaming a field changes the
 * format, and a new part needs a line in both. The parts go through the generated Parts context
 * with its own options; those of the caller are not used.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LanternMarch;

/// <summary>Writes a bag as an object of its parts, without the empty ones.</summary>
internal sealed partial class RewardBoxJson : JsonConverter<RewardBox>
{
    public override void Write(Utf8JsonWriter writer, RewardBox bag, JsonSerializerOptions options)
    {
        // A bag without content becomes {}, which reads back as an empty bag.
        writer.WriteStartObject();
        WritePart(writer, nameof(bag.hunters), bag.hunters, Parts.Default.ListString);
        WritePart(writer, nameof(bag.sacrifices), bag.sacrifices, Parts.Default.DicInt);
        WritePart(writer, nameof(bag.weapons), bag.weapons, Parts.Default.DicInt);
        WritePart(writer, nameof(bag.assets), bag.assets, Parts.Default.DicInt);
        WritePart(writer, nameof(bag.bigsets), bag.bigsets, Parts.Default.DicBig);
        WritePart(writer, nameof(bag.tickets), bag.tickets, Parts.Default.DicInt);
        WritePart(writer, nameof(bag.boxes), bag.boxes, Parts.Default.DicInt);
        WritePart(writer, nameof(bag.userbuff), bag.userbuff, Parts.Default.ListString);
        writer.WriteEndObject();
    }

    public override RewardBox Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException("""A reward bag is written as {"assets":{"jewel":100}}.""");

        var bag = new RewardBox();
        // Each round starts on a property name and must end on the last token of its value. For
        // {"assets":{"jewel":100}}, the first round consumes the inner object, then Read meets the
        // outer closing brace and the loop ends there, where the serializer expects a converter to
        // stop.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var part = reader.GetString();
            // Steps from the name to its value, where ReadPart has to start.
            reader.Read();
            ReadPart(ref reader, part, bag);
        }
        return bag;
    }

    static void ReadPart(ref Utf8JsonReader reader, string? part, RewardBox bag)
    {
        switch (part)
        {
            case nameof(bag.hunters): bag.hunters.AddRange(ReadList(ref reader)); break;
            case nameof(bag.sacrifices): bag.sacrifices.Copy(ReadCounts(ref reader)); break;
            case nameof(bag.weapons): bag.weapons.Copy(ReadCounts(ref reader)); break;
            case nameof(bag.assets): bag.assets.Copy(ReadCounts(ref reader)); break;
            case nameof(bag.bigsets): bag.bigsets.Copy(JsonSerializer.Deserialize(ref reader, Parts.Default.DicBig) ?? []); break;
            case nameof(bag.tickets): bag.tickets.Copy(ReadCounts(ref reader)); break;
            case nameof(bag.boxes): bag.boxes.Copy(ReadCounts(ref reader)); break;
            case nameof(bag.userbuff): bag.userbuff.AddRange(ReadList(ref reader)); break;
            // Passes over a whole nested object or array; otherwise its inner names would be taken
            // for parts of the bag.
            default: reader.Skip(); break;
        }
    }

    /// <summary>
    /// A part written as null deserializes to null and is read as empty.
    /// </summary>
    static List<string> ReadList(ref Utf8JsonReader reader) => JsonSerializer.Deserialize(ref reader, Parts.Default.ListString) ?? [];
    static DicInt ReadCounts(ref Utf8JsonReader reader) => JsonSerializer.Deserialize(ref reader, Parts.Default.DicInt) ?? [];

    static void WritePart<T>(Utf8JsonWriter writer, string name, T part, JsonTypeInfo<T> form) where T : System.Collections.ICollection
    {
        // Must come before the name is written, since a name without a value is not valid JSON.
        if (part.Count == 0)
            return;
        writer.WritePropertyName(name);
        JsonSerializer.Serialize(writer, part, form);
    }

    [JsonSerializable(typeof(List<string>))]
    [JsonSerializable(typeof(DicInt))]
    [JsonSerializable(typeof(DicBig))]
    sealed partial class Parts : JsonSerializerContext;
}
