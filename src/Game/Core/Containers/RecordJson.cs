using System.Text.Json;
using System.Text.Json.Serialization;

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
    };
}
