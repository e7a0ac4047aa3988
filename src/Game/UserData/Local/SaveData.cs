using System.Globalization;
using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// A file of this device with named values. Their users change them in place, and the file follows with
/// <see cref="SaveAll"/>. Without a path, they last as long as the object.
/// </summary>
public abstract class SaveData : ILoggable
{
    const string Version = "version";

    readonly string? path;
    readonly bool tagAccessMode;
    readonly Dictionary<string, JsonElement> stored;
    readonly Dictionary<string, object> values = [];

    /// <summary>A file of another format version counts as empty. Without tags, a file is the bare list of its values.</summary>
    protected SaveData(string? path, string formatVersion, bool tagAccessMode = true)
    {
        (this.path, this.tagAccessMode) = (path, tagAccessMode);
        stored = ReadFile();
        if (stored.Count > 0 && Read<string>(Version) is var found && found != formatVersion)
        {
            this.I("CheckVersion - format({0}) != data({1}) ", formatVersion, found);
            stored.Clear();
        }
        if (path != null)
            this.I(stored.Count > 0 ? "Open and Load File - {0}" : "Create New File - {0}", Path.GetFileName(path));
        values.Add(Version, formatVersion);
    }

    public string LogPrefix() => Dbg.Prefix(nameof(SaveData), Path.GetFileNameWithoutExtension(path) ?? "");

    /// <summary>Null for a tag that the file doesn't name.</summary>
    public object? Get(string tag)
    {
        if (values.TryGetValue(tag, out var value))
            return value;
        this.E("Not found tag - {0}", tag);
        return null;
    }

    public T? Get<T>(string tag) where T : class => (T?)Get(tag);

    /// <summary>Whatever interrupts it leaves the file as it was after the last whole save.</summary>
    public void SaveAll()
    {
        if (path == null)
            return;
        // Tags of a newer game stay as they are.
        var unknown = stored.Where(entry => !values.ContainsKey(entry.Key)).Select(entry => KeyValuePair.Create(entry.Key, (object)entry.Value));
        object file = tagAccessMode ? new Dictionary<string, object>(values.Concat(unknown)) : values.Values;
        var bytes = JsonSerializer.SerializeToUtf8Bytes(file, RecordJson.options);
        try { SafeFile.Write(path, bytes); }
        catch (Exception e) when (IsOfTheDisk(e)) { this.E("The file can't be written: {0}", e.Message); }
    }

    /// <summary>Deletes a file, if there is one.</summary>
    public static void RemoveData(string? path)
    {
        if (File.Exists(path)) File.Delete(path);
    }

    /// <summary>Declares and reads a value of the file; a missing or damaged one begins as new. Without tags, the order counts.</summary>
    protected T Load<T>(string tag) where T : class, new()
    {
        var value = Read<T>(tag) ?? new T();
        values.Add(tag, value);
        return value;
    }

    Dictionary<string, JsonElement> ReadFile()
    {
        if (!File.Exists(path))
            return [];
        try
        {
            var file = JsonElement.Parse(File.ReadAllBytes(path));
            return tagAccessMode
                ? RecordJson.Read<Dictionary<string, JsonElement>>(file)
                : RecordJson.Read<List<JsonElement>>(file).Index().ToDictionary(entry => KeyAt(entry.Index), entry => entry.Item);
        }
        catch (Exception e) when (e is JsonException || IsOfTheDisk(e))
        {
            this.E("The file can't be read and starts anew: {0}", e.Message);
            return [];
        }
    }

    T? Read<T>(string tag) where T : class
    {
        try
        {
            return stored.TryGetValue(tagAccessMode ? tag : KeyAt(values.Count), out var json) ? RecordJson.Read<T>(json) : null;
        }
        catch (JsonException e)
        {
            this.E("ReadString failed! - tag:'{0}', {1}", tag, e.Message);
            return null;
        }
    }

    static bool IsOfTheDisk(Exception e) => e is IOException or UnauthorizedAccessException;

    static string KeyAt(int place) => place.ToString(CultureInfo.InvariantCulture);
}
