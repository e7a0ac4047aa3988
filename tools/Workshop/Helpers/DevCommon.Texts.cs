using System.Globalization;

namespace LanternMarch.DirizuroCommon;

// Texts, numbers and the rest.
public static partial class DevCommon
{
    /// <summary>Whether the text has a Korean letter.</summary>
    public static bool IsHangul(string? text) => text?.Any(letter => letter is (>= '\uAC00' and <= '\uD7AF') or (>= '\u3130' and <= '\u318F')) == true;

    /// <summary>Throws if no digit is left.</summary>
    public static int ParseDigit(string text) => int.Parse(ExtractOnlyDigit(text), CultureInfo.InvariantCulture);

    public static string ExtractOnlyDigit(string text) => string.Concat(text.Where(char.IsAsciiDigit));
    public static string ExtractOnlyChar(string text) => string.Concat(text.Where(letter => !char.IsAsciiDigit(letter)));

    /// <summary>Also removes line breaks, both real ones and those written as \n.</summary>
    public static string RemoveSpace(string text) => text.Replace("\r", "").Replace("\n", "").Replace(@"\n", "").Replace(" ", "");

    public static string CarrigeReturn(string text) => text.Replace(@"\\n", "\n");

    /// <summary>Two digits at least.</summary>
    public static string GetIndexString(int number) => (number <= 9 ? "0" : "") + number.ToString(CultureInfo.InvariantCulture);

    /// <summary>From 0 to 255 each.</summary>
    public static Colour GetRGBColor(float red, float green, float blue) => new(red / 255, green / 255, blue / 255, 1);

    public static bool IsMobile() => OperatingSystem.IsAndroid() || OperatingSystem.IsIOS();

    /// <summary>Asks the echo page that the settings name, and waits. Null without an answer.</summary>
    public static string? GetLocalIPAddress()
    {
        using var http = new HttpClient { Timeout = TimeSpan.FromSeconds(5) };
        try
        {
            using var answer = http.Send(new(HttpMethod.Get, Settings.Current.GetText("time.echo", "https://echo.invalid")));
            answer.EnsureSuccessStatusCode();
            using var text = new StreamReader(answer.Content.ReadAsStream());
            return text.ReadToEnd();
        }
        catch (Exception e) when (e is HttpRequestException or TaskCanceledException or IOException or UriFormatException)
        {
            Journal.Error($"The address of this machine can't be found out. {e.Message}");
            return null;
        }
    }

    public static void Shuffle<T>(IList<T> list)
    {
        for (var n = list.Count; n > 1;)
        {
            var k = Random.Shared.Next(n--);
            (list[n], list[k]) = (list[k], list[n]);
        }
    }
}
