/*
 * Reads give back the default that the caller passed, and Get, which takes none, gives null. The
 * setters drop their value, so SetInt("a", 5) followed by GetInt("a", 1) still gives 1. Callers
 * must therefore pass defaults that work by themselves.
 */
namespace LanternMarch;

/// <summary>Where a tuning store would be plugged in. This one holds nothing: every value is its default.</summary>
public static class Tweak
{
    public static bool HasKey(string key) => false;

    public static object? Get(string key) => null;
    public static int GetInt(string key, int defaultVal) => defaultVal;
    public static bool GetBool(string key, bool defaultVal) => defaultVal;
    public static long GetLong(string key, long defaultVal) => defaultVal;
    public static float GetFloat(string key, float defaultVal) => defaultVal;
    public static string GetString(string key, string defaultVal) => defaultVal;

    public static void Set(string key, object? value) { }
    public static void SetInt(string key, int value) { }
    public static void SetBool(string key, bool value) { }
    public static void SetLong(string key, long value) { }
    public static void SetFloat(string key, float value) { }
    public static void SetString(string key, string value) { }
}
