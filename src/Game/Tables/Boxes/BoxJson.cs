/*
 * Reads and writes an item box as a JSON object with one array per keyword. The forms table ties
 * each keyword to the generated type information for its entries; Read and Write both go through
 * it, and GetKeyword uses the reverse table. A new kind of entry therefore needs a keyword, a line
 * in forms and a JsonSerializable attribute on Entries. Entries follow the options of that
 * context, not those passed to the converter, so fields are included and unknown members are
 * refused.
 */
using System.Collections.Frozen;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LanternMarch.Tables;

/// <summary>A box is written as its lists by their keywords. Each keyword's list holds entries of one type.</summary>
internal sealed partial class BoxJson : JsonConverter<ItemBox.Data>
{
    static readonly FrozenDictionary<ItemBox.Keyword, JsonTypeInfo> forms = new Dictionary<ItemBox.Keyword, JsonTypeInfo>
    {
        [ItemBox.Keyword.boxInfo] = Entries.Default.BoxInfo,
        [ItemBox.Keyword.box] = Entries.Default.Box,
        [ItemBox.Keyword.hunter] = Entries.Default.Hunter,
        [ItemBox.Keyword.weaponRand] = Entries.Default.WeaponRand,
        [ItemBox.Keyword.weaponGrade] = Entries.Default.WeaponGrade,
        [ItemBox.Keyword.weapon] = Entries.Default.Weapon,
        [ItemBox.Keyword.sacrifice] = Entries.Default.Sacrifice,
        [ItemBox.Keyword.asset] = Entries.Default.Asset,
        [ItemBox.Keyword.bigset] = Entries.Default.Bigset,
        [ItemBox.Keyword.ticket] = Entries.Default.Ticket,
        [ItemBox.Keyword.desc] = Entries.Default.Desc,
        [ItemBox.Keyword.randPick] = Entries.Default.RandPick,
    }.ToFrozenDictionary();

    /// <summary>
    /// Has to stay below forms, since static fields are set in the order they are written. The
    /// reversal works only while no two keywords share an entry type.
    /// </summary>
    static readonly FrozenDictionary<Type, ItemBox.Keyword> keywords = forms.ToFrozenDictionary(form => form.Value.Type, form => form.Key);

    internal static ItemBox.Keyword GetKeyword(Type entry) => keywords[entry];

    public override ItemBox.Data Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var box = new ItemBox.Data();
        // Starts on the opening brace and stops on the closing one, where a converter must leave
        // the reader.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var keyword = PrimTools.ToEnum(reader.GetString(), ItemBox.Keyword.NONE, ignoreCase: false);
            // NONE has no form either, so a name that yields it is refused here instead of being
            // skipped.
            if (!forms.TryGetValue(keyword, out var form))
                throw new JsonException($"A box has no list \"{reader.GetString()}\".");
            box.Add(keyword, ReadList(ref reader, form));
        }
        return box;
    }

    public override void Write(Utf8JsonWriter writer, ItemBox.Data box, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        foreach (var (keyword, entries) in box)
        {
            writer.WriteStartArray(keyword.ToString());
            // The form of the keyword, not the base type Entry, decides which fields are written,
            // so an entry must stand under its own type's keyword.
            foreach (var entry in entries) JsonSerializer.Serialize(writer, entry, forms[keyword]);
            writer.WriteEndArray();
        }
        writer.WriteEndObject();
    }

    static List<ItemBox.Entry> ReadList(ref Utf8JsonReader reader, JsonTypeInfo form)
    {
        var entries = new List<ItemBox.Entry>();
        // Steps from the list's name to its value.
        reader.Read();
        if (reader.TokenType != JsonTokenType.StartArray) throw new JsonException("A box's lists are written in [ and ].");
        // Each Deserialize ends on the last token of its entry, so the next Read finds another
        // entry or the closing bracket. The loop in Read then goes on from that bracket.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            entries.Add((ItemBox.Entry)JsonSerializer.Deserialize(ref reader, form)!);
        return entries;
    }

    [JsonSourceGenerationOptions(IncludeFields = true, UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
    [JsonSerializable(typeof(ItemBox.BoxInfo))]
    [JsonSerializable(typeof(ItemBox.Box))]
    [JsonSerializable(typeof(ItemBox.Hunter))]
    [JsonSerializable(typeof(ItemBox.WeaponRand))]
    [JsonSerializable(typeof(ItemBox.WeaponGrade))]
    [JsonSerializable(typeof(ItemBox.Weapon))]
    [JsonSerializable(typeof(ItemBox.Sacrifice))]
    [JsonSerializable(typeof(ItemBox.Asset))]
    [JsonSerializable(typeof(ItemBox.Bigset))]
    [JsonSerializable(typeof(ItemBox.Ticket))]
    [JsonSerializable(typeof(ItemBox.Desc))]
    [JsonSerializable(typeof(ItemBox.RandPick))]
    sealed partial class Entries : JsonSerializerContext;
}
