using System.Text.RegularExpressions;

namespace LanternMarch;

public static partial class ExtentionMethod
{
    /// <summary>For texts known to be digits only: no sign, no check.</summary>
    public static int ParseFast(this string text)
    {
        var value = 0;
        foreach (var digit in text)
            value = value * 10 + (int)char.GetNumericValue(digit);
        return value;
    }

    /// <summary>Moves a value from its place in one range to the same place in another, beyond the ends too.</summary>
    public static float ValueReMapping(this float value, float min1, float max1, float min2, float max2) =>
        min2 + (value - min1) / (max1 - min1) * (max2 - min2);

    public static int GetNextCycleNum(this int num, int maxCount) => (num + 1) % maxCount;
    public static int GetPreCycleNum(this int num, int maxCount) => (num + maxCount - 1) % maxCount;

    /// <summary>A pattern that finds the word even with blanks or signs between its letters.</summary>
    public static string GetRegexPatternIncludeNotWord(this string word) =>
        string.Join(@"\W*", word.Select(letter => Regex.Escape(letter.ToString())));
}
