using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Words that players may not write. They stand back to front in their file, so that nobody reads them by chance.</summary>
static class BannedWords
{
    public static void Fill(TableBook book) => book.Get<SlangDB.DataSet>().data =
    [
        .. File.ReadLines(Sources.File("tables", "banned.txt")).Where(line => line != "" && line[0] != '#')
            .SelectMany(line => line.Split(' ')).Select((word, i) => new SlangDB.Data { index = i, word = string.Concat(word.Reverse()) }),
    ];
}
