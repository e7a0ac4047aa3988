namespace LanternMarch.Content;

/// <summary>Writes the game's tables. Each line fills one subject; they may follow one another in any order.</summary>
static class TableBuilder
{
    public static TableBook Build(string @out)
    {
        var book = Fill();
        book.Write(Path.Combine(@out, "Tables"));
        return book;
    }

    public static TableBook Fill()
    {
        var book = new TableBook(version: "1");
        return book;
    }
}
