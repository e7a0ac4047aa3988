/*
 * Gives typed access to one store of values by name, with the getters going through Take, so that
 * reading an entry and the optional removal of it are one call.
 */
namespace LanternMarch;

/// <summary>Small values that the game stores on this device by name. Whoever reads one may remove it at once.</summary>
public class DicPrefs : DicObj
{
    public void SetInt(string key, int value) => Set(key, value);
    public void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);
    public void SetLong(string key, long value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);
    public void SetString(string key, string value) => Set(key, value);

    public int GetInt(string key, int defaultVal, bool remove) => Take(key, defaultVal, remove);
    /// <summary>
    /// A bool is kept as the int 1 or 0 and its default goes the same way: true is passed on as 1,
    /// and 1 != 0 gives true again.
    /// </summary>
    public bool GetBool(string key, bool defaultVal, bool remove) => GetInt(key, defaultVal ? 1 : 0, remove) != 0;
    public long GetLong(string key, long defaultVal, bool remove) => Take(key, defaultVal, remove);
    public float GetFloat(string key, float defaultVal, bool remove) => Take(key, defaultVal, remove);
    public string GetString(string key, string defaultVal, bool remove) => Take(key, defaultVal, remove);

    T Take<T>(string key, T defaultVal, bool remove)
    {
        var value = GetReadable(key, defaultVal);
        // The value is read first, as the entry is gone afterwards.
        if (remove)
            RemoveSafe(key);
        return value;
    }
}
