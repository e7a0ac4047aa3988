/*
 * Walks the JSON tokens and builds objects by reflection. Read chooses by type, and lists, arrays,
 * maps and rows call back into it for their values. On entry the reader stands on a value's first
 * token and on return on its last; code that breaks this makes the next value start at the wrong
 * token. The reader is a struct, so it is passed by ref to keep its position.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace LanternMarch.Tables;

/// <summary>
/// Reads a table's JSON into the public fields of its row classes. The library's serializer would first compile thousands
/// of methods for them, at every start of the game.
/// </summary>
sealed class TableReader
{
    /// <summary>
    /// Filled by FieldsOf. Read&lt;T&gt; makes a new TableReader for each call, so parallel calls
    /// don't share this dictionary.
    /// </summary>
    readonly Dictionary<Type, Field[]> fields = [];
    readonly BigNumJson bigNums = new();

    /// <summary>
    /// The name is kept as UTF-8 so that it can be compared with the token without making a string.
    /// </summary>
    sealed record Field(byte[] Name, FieldInfo Info);

    public static T Read<T>(ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(json);
        // A new reader stands before the first token; this moves it onto the root value.
        reader.Read();
        return (T)new TableReader().Read(ref reader, typeof(T));
    }

    /// <summary>The value that the reader stands on.</summary>
    public object Read(ref Utf8JsonReader reader, Type type)
    {
        if (type == typeof(string)) return reader.GetString() ?? throw new JsonException("A text can't be null.");
        if (type == typeof(int)) return reader.GetInt32();
        if (type == typeof(float)) return reader.GetSingle();
        if (type == typeof(double)) return reader.GetDouble();
        if (type == typeof(bool)) return reader.GetBoolean();
        if (type == typeof(ulong)) return reader.GetUInt64();
        if (type == typeof(BigNum)) return bigNums.Read(ref reader, type, TableJson.options);
        if (type.IsEnum) return ReadMember(ref reader, type);
        if (type.IsArray) return ReadArray(ref reader, type.GetElementType()!);

        // Needs a parameterless constructor. Field initializers run here, so a field that the JSON
        // leaves out keeps its initial value.
        var made = Activator.CreateInstance(type)!;
        if (made is IList list) ReadItems(ref reader, list, type.GetGenericArguments()[0]);
        else if (reader.TokenType != JsonTokenType.StartObject) throw new JsonException("A row is written in { and }.");
        else if (made is IReadsItself own) own.Read(ref reader, this);
        else if (made is IDictionary map) ReadMap(ref reader, map, type.GetGenericArguments());
        else ReadFields(ref reader, made);
        return made;
    }

    public void ReadItems(ref Utf8JsonReader reader, IList list, Type type)
    {
        if (reader.TokenType != JsonTokenType.StartArray) throw new JsonException("A list is written in [ and ].");
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(Read(ref reader, type));
    }

    /// <summary>
    /// Takes a name in any case, names joined by commas for flags ("Client, Server" gives 3), or a
    /// number.
    /// </summary>
    static object ReadMember(ref Utf8JsonReader reader, Type type) => reader.TokenType == JsonTokenType.String
        ? Enum.Parse(type, reader.GetString()!, ignoreCase: true)
        : Enum.ToObject(type, reader.GetInt32());

    Array ReadArray(ref Utf8JsonReader reader, Type type)
    {
        var items = new ArrayList();
        ReadItems(ref reader, items, type);
        // Gives an array of the element type itself; SetValue would refuse an object[] for an
        // int[] field.
        return items.ToArray(type);
    }

    void ReadMap(ref Utf8JsonReader reader, IDictionary map, Type[] types)
    {
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var key = reader.GetString()!;
            map.Add(ReadKey(key, types[0]), ReadAt(ref reader, key, types[1]));
        }
    }

    /// <summary>
    /// Enum keys must match in case, unlike enum values. What is neither text nor enum is read as
    /// an int.
    /// </summary>
    static object ReadKey(string key, Type type) =>
        type == typeof(string) ? key : type.IsEnum ? Enum.Parse(type, key) : int.Parse(key, CultureInfo.InvariantCulture);

    void ReadFields(ref Utf8JsonReader reader, object row)
    {
        var known = FieldsOf(row.GetType());
        for (var next = 0; reader.Read() && reader.TokenType == JsonTokenType.PropertyName; next++)
        {
            // Goes on behind the last hit. With fields a, b, c and JSON that holds only a and c, a
            // is found at 0, the search for c starts at 1 and hits at 2, and the next one starts
            // at 3, which wraps to 0.
            next = Find(ref reader, known, next);
            var field = known[next].Info;
            field.SetValue(row, ReadAt(ref reader, field.Name, field.FieldType));
        }
    }

    /// <summary>Tables are written in the order of the fields, so the first look mostly finds one.</summary>
    static int Find(ref Utf8JsonReader reader, Field[] known, int next)
    {
        for (var i = next; i < next + known.Length; i++)
            if (reader.ValueTextEquals(known[i % known.Length].Name)) return i % known.Length;
        throw new JsonException($"There is no field \"{reader.GetString()}\".");
    }

    /// <summary>The value behind a name. What is wrong with it is told with the way there.</summary>
    object ReadAt(ref Utf8JsonReader reader, string name, Type type)
    {
        try
        {
            reader.Read();
            return Read(ref reader, type);
        }
        catch (Exception e)
        {
            // Each level puts its name in front, so a fault deep down reads like "data: 5: Cost:
            // ...".
            throw new JsonException($"{name}: {e.Message}", e);
        }
    }

    Field[] FieldsOf(Type type)
    {
        // Find copes with any order that GetFields returns; a differing one only costs more
        // comparisons.
        if (!fields.TryGetValue(type, out var found))
            fields.Add(type, found = [.. type.GetFields().Select(field => new Field(Encoding.UTF8.GetBytes(field.Name), field))]);
        return found;
    }
}

/// <summary>For rows whose JSON doesn't follow their fields.</summary>
interface IReadsItself
{
    /// <summary>
    /// Called with the reader on the opening brace; must leave it on the matching closing one.
    /// Nested values can be read through the passed TableReader.
    /// </summary>
    void Read(ref Utf8JsonReader reader, TableReader tables);
}
