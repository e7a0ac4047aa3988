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

    /// <summary>Writes what changed to the disk. Whoever must not lose a value calls this after setting it.</summary>
    public void Flush()
    {
        if (!changed || path == null) return;
        SafeFile.Write(path, JsonSerializer.Serialize(values));
        changed = false;
    }

    void Read(string file)
    {
        try
        {
            var stored = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file)) ?? [];
            foreach (var (key, value) in stored) values[key] = value;
        }
        catch (JsonException e)
        {
            var aside = file + ".broken";
            File.Move(file, aside, overwrite: true);
            Journal.Error($"The settings can't be read, so the game starts without them. They are kept as '{aside}'. {e.Message}");
        }
    }
}
