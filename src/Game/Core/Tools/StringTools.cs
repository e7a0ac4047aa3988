/*
 * Formats small values for display, converts ids to text and back, and tests strings for null or
 * emptiness. The methods are pure and share no state. GetSafe rests on IsOk, and ToIdNum reads
 * back what ToIdStr writes.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace LanternMarch;

public static partial class StringTools
{
    public const string COLTAG_RED = "red";
    public const string COLTAG_YELLOW = "yellow";

    public static string AddColorTag(string str, string color) => $"<color={color}>{str}</color>";

    /// <summary>What a player wrote, for a text that takes tags: an empty one behind each bracket keeps his from being read.</summary>
    public static string AsTyped(string str) => str.Replace("<", "<<b></b>");

    public static string ToStringComma(int val) => val.ToString("N0", CultureInfo.InvariantCulture);
    /// <summary>
    /// The format has a section each for positive, negative and zero: 5 gives "+5", -5 gives "-5"
    /// and 0 gives "0", without a sign.
    /// </summary>
    public static string ToStringSign(int val) => val.ToString("+#;-#;0", CultureInfo.InvariantCulture);
    public static string ToLv(int val) => $"Lv.{val}";
    public static string ToOnOff(bool val) => val ? "ON" : "OFF";
    public static string ToRes(bool val) => val ? "SUCCEEDED" : "FAILED";
    public static string ToSafeStr(object? obj) => obj?.ToString() ?? "NULL";

    public static string ToIdStr(int num) => $"id{num}";

    /// <summary>
    /// Skips the first two characters, whatever they are, so "id12" gives 12. A text of two
    /// characters or fewer, or whose rest is no int, gives the default.
    /// </summary>
    public static int ToIdNum(string idStr, int defaultVal) =>
        idStr.Length > 2 && int.TryParse(idStr.AsSpan(2), CultureInfo.InvariantCulture, out var num) ? num : defaultVal;

    public static bool IsOk([NotNullWhen(true)] string? str) => !string.IsNullOrEmpty(str);
    public static bool IsEmpty([NotNullWhen(false)] string? str) => string.IsNullOrEmpty(str);
    public static string GetSafe(string? str, string defaultStr = "") => IsOk(str) ? str : defaultStr;
    public static bool IsEqual(string? str1, string? str2) => str1 == str2;
    public static bool NotEqual(string? str1, string? str2) => str1 != str2;

    public static int Sign(int val) => Math.Sign(val);
    /// <summary>
    /// NaN fails both comparisons and gives 0, where Math.Sign would throw.
    /// </summary>
    public static float Sign(float val) => val > 0 ? 1 : val < 0 ? -1 : 0;
}
