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
    readonly Dictionary<string, JsonElement> stored;
    readonly Dictionary<string, object> values = [];

    /// <summary>A file of another format version is given up.</summary>
    protected SaveData(string? path, string formatVersion)
    {
        this.path = path;
        values[Version] = formatVersion;
        stored = ReadFile();
        if (stored.Count == 0 || Read<string>(Version) == formatVersion)
            return;
        this.I("CheckVersion - format({0}) != data({1}) ", formatVersion, Read<string>(Version));
        stored.Clear();
    }

    public string LogPrefix() => Dbg.Prefix(nameof(SaveData), Path.GetFileNameWithoutExtension(path) ?? "");

    /// <summary>A cut or a crash leaves the file as it was after the last whole save.</summary>
    public void SaveAll()
    {
        if (path != null)
            SafeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(values, RecordJson.options));
    }

    /// <summary>Names a value of the file. One that is missing or can't be read starts anew.</summary>
    protected T Load<T>(string tag) where T : class, new()
    {
        var value = Read<T>(tag) ?? new T();
        values.Add(tag, value);
        return value;
    }

    Dictionary<string, JsonElement> ReadFile()
    {
        try
        {
            return File.Exists(path) ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(path)) ?? [] : [];
        }
        catch (JsonException e)
        {
            this.E("The file can't be read and starts anew: {0}", e.Message);
            return [];
        }
    }

    T? Read<T>(string tag) where T : class
    {
        try
        {
            return stored.TryGetValue(tag, out var json) ? RecordJson.Read<T>(json) : null;
        }
        catch (JsonException e)
        {
            this.E("ReadString failed! - tag:'{0}', {1}", tag, e.Message);
            return null;
        }
    }
}
