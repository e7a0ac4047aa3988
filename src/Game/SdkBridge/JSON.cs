using System.Text.Encodings.Web;
using System.Text.Json;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>JSON as the SDK writes it: without blanks, and in the order in which things were put in.</summary>
public static class JSON
{
    static readonly JsonSerializerOptions options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, IncludeFields = true };

    public static string ToJson(object? obj) => JsonSerializer.Serialize(obj, options);

    /// <summary>Null for a text that can't be read.</summary>
    public static T? FromJson<T>(string json)
    {
        try { return JsonSerializer.Deserialize<T>(json, options); }
        catch (JsonException) { return default; }
    }

    public static object? FromJson(string json, Type type) => JsonSerializer.Deserialize(json, type, options);

    /// <summary>Sets the fields that the text names, and leaves all others as they are.</summary>
    public static void FromJsonOverwrite(string json, object target)
    {
        foreach (var member in JsonElement.Parse(json).EnumerateObject())
            if (target.GetType().GetField(member.Name) is { } field)
                field.SetValue(target, member.Value.Deserialize(field.FieldType, options));
    }
}
