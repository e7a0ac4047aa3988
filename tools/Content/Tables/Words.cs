using System.Globalization;

namespace LanternMarch.Content;

/// <summary>A text in English and in Korean.</summary>
readonly record struct Words(string English, string Korean)
{
    public static implicit operator Words((string, string) words) => new(words.Item1, words.Item2);

    /// <summary>Sets numbers of the balance sheet into the places {0}, {1} and so on, so that no text tells an old one.</summary>
    public Words With(params object[] numbers) =>
        new(string.Format(CultureInfo.InvariantCulture, English, numbers), string.Format(CultureInfo.InvariantCulture, Korean, numbers));

    public int In(TableBook book) => book.Say(English, Korean);
}
