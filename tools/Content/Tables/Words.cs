namespace LanternMarch.Content;

/// <summary>A text in English and in Korean.</summary>
readonly record struct Words(string English, string Korean)
{
    public static implicit operator Words((string, string) words) => new(words.Item1, words.Item2);

    public int In(TableBook book) => book.Say(English, Korean);
}
