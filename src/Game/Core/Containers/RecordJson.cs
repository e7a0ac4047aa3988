using System.Collections;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LanternMarch.UserData;

/// <summary>How the record and the local files are written: public fields by their names, and no nulls.</summary>
public static class RecordJson
{
    public static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate,
        RespectNullableAnnotations = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { RefuseEmptyEntries } },
    };

    public static T Read<T>(JsonElement json) => (T)Read(json, typeof(T));

    /// <summary>Whatever is wrong with the text, it fails with a <see cref="JsonException"/>.</summary>
    public static object Read(JsonElement json, Type type)
    {
        try
        {
            return json.Deserialize(type, options) ?? throw new JsonException($"There is nothing where a {type.Name} should be.");
        }
        // The serializer throws this for a null where it fills an existing container.
        catch (InvalidOperationException e)
        {
            throw new JsonException(e.Message, e);
        }
    }

    /// <summary>The serializer itself refuses nulls for fields only.</summary>
    static void RefuseEmptyEntries(JsonTypeInfo type)
    {
        if (type.ElementType is not { IsValueType: false } held || held == typeof(object)) return;
        var check = type.OnDeserialized;
        type.OnDeserialized = container =>
        {
            foreach (var entry in container is IDictionary entries ? entries.Values : (IEnumerable)container)
                if (entry == null) throw new JsonException($"An entry is null where a {held.Name} should be.");
            check?.Invoke(container);
        };
    }
}
