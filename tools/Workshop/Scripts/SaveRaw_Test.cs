/*
 * Makes a round trip of a dictionary, a list, vectors, a BigData and the object's own name and
 * placement through a JSON file. Start fills the fields, saves, loads and then logs what came
 * back. Save and Load share only the tags, so the order of reading is free, but a tag or type
 * changed in one must be changed in the other.
 */
using System.Numerics;
using System.Text.Json;

namespace LanternMarch.Workshop;

/// <summary>Writes values of many kinds to a file under their tags, and reads them back in another order.</summary>
sealed class SaveRaw_Test : Component
{
    sealed record Place(Vector3 Position, float Rotation, Vector3 Scale);

    /// <summary>
    /// Vector3 keeps X, Y and Z in fields, which the serializer skips by default. Without this
    /// option the positions would be lost on the way.
    /// </summary>
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    Dictionary<int, float> Dic_Test = [];
    Vector3 position;
    List<int> List_int = [];
    readonly BigData big = "123412512123123131231312312351231231231231231231242112";

    /// <summary>
    /// Falls back to the system's temporary folder when LocalData has none.
    /// </summary>
    static string FilePath => Path.Combine(LocalData.In.folder ?? Path.GetTempPath(), "SaveRaw_Test.json");

    protected override void Start()
    {
        (Dic_Test, List_int, position) = (new() { [1] = 0.4f, [2] = 0.8f, [3] = 1.8f }, [5, 3, 0], new(1, 0, 0));
        Save();
        Load();
        foreach (var (key, value) in Dic_Test) Journal.Info($"key : {key}value: {value}");
        foreach (var number in List_int) Journal.Info($"List Int : {number}");
        Journal.Info($"{big}");
        Journal.Info($"position : {position}");
    }

    /// <summary>
    /// The values are declared as object, so each is written by its runtime type. The BigData goes
    /// in as a string that holds its own JSON.
    /// </summary>
    void Save() => SafeFile.Write(FilePath, JsonSerializer.SerializeToUtf8Bytes(new Dictionary<string, object>
    {
        ["nameTag"] = Object.Name,
        ["transformTag"] = new Place(Object.Position, Object.Rotation, Object.LocalScale),
        ["posTag"] = position,
        ["DIC_TEST"] = Dic_Test,
        ["LIST_TEST"] = List_int,
        ["BIG_JSON"] = big.GetJsonString(),
    }, options));

    void Load()
    {
        // JsonElement leaves each value unconverted until Read names its type.
        var tags = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(FilePath))!;
        (Object.Position, Object.Rotation, Object.LocalScale) = Read<Place>("transformTag");
        position = Read<Vector3>("posTag");
        Object.Name = Read<string>("nameTag");
        Dic_Test = Read<Dictionary<int, float>>("DIC_TEST");
        List_int = Read<List<int>>("LIST_TEST");
        // The field is readonly, so the existing BigData is refilled rather than replaced.
        big.SetDataWithJson(Read<string>("BIG_JSON"));

        // A tag that isn't in the file throws KeyNotFoundException.
        T Read<T>(string tag) => tags[tag].Deserialize<T>(options)!;
    }
}
