namespace LanternMarch;

public static partial class Tools
{
    /// <summary>
    /// Hides a text from a casual look, no more; the same key brings it back.
    /// Keys from 0xD800 to 0xDFFF would make characters that no file can hold.
    /// </summary>
    public static string ToXOR(string text, int key) => string.Concat(text.Select(letter => (char)(letter ^ key)));
}
