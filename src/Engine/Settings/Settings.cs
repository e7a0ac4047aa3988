using System.Globalization;
using System.Text.Json;

namespace LanternMarch.Engine;

/// <summary>
/// What the game remembers on this device apart from the player's record. Until the program names a file, it lasts only
/// as long as the world.
/// </summary>
public sealed class Settings
{
    static readonly WorldLocal<Settings> current = new(() => new Settings(null));

    readonly Dictionary<string, string> values = [];
    readonly string? path;
    bool changed;

    Settings(string? path)
    {
        this.path = path;
        if (path != null && File.Exists(path)) Read(path);
    }

    public static Settings Current => current.Value;

    /// <summary>Where their file lies, if they have one.</summary>
    public string? Folder => Path.GetDirectoryName(path);

    /// <summary>Reads the world's settings from a file and keeps them there from now on.</summary>
    public static void Open(string path) => current.Value = new Settings(path);

    public bool Has(string key) => values.ContainsKey(key);

    public int GetInt(string key, int missing = 0) =>
        int.TryParse(GetText(key), CultureInfo.InvariantCulture, out var value) ? value : missing;

    public float GetFloat(string key, float missing = 0) =>
        float.TryParse(GetText(key), CultureInfo.InvariantCulture, out var value) ? value : missing;

    public string GetText(string key, string missing = "") => values.GetValueOrDefault(key, missing);

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Set(string key, string value)
    {
        if (values.TryGetValue(key, out var old) && old == value) return;
        values[key] = value;
        changed = true;
    }

    public void Remove(string key) => changed |= values.Remove(key);

    /// <summary>
    /// Writes what changed to the disk. The world does so at its end; call this after setting a value that must survive a
    /// crash.
    /// </summary>
    public void Flush()
    {
        if (!changed || path == null) return;
        try
        {
            SafeFile.Write(path, JsonSerializer.Serialize(values));
            changed = false;
        }
        catch (Exception e) when (IsFileError(e))
        {
            Journal.Error($"The settings can't be written, so they last only as long as the game. {e.Message}");
        }
    }

    void Read(string file)
    {
        try
        {
            var stored = JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllText(file)) ?? [];
            foreach (var (key, value) in stored)
                if (value != null) values[key] = value;
        }
        catch (Exception e) when (e is JsonException || IsFileError(e))
        {
            Journal.Error($"The settings can't be read, so the game starts without them. They lie in '{SetAside(file)}'. {e.Message}");
        }
    }

    static string SetAside(string file)
    {
        var aside = file + ".broken";
        try { File.Move(file, aside, overwrite: true); }
        catch (Exception e) when (IsFileError(e)) { return file; }
        return aside;
    }

    static bool IsFileError(Exception e) => e is IOException or UnauthorizedAccessException;
}
