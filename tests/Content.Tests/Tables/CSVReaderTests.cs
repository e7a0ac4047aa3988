/*
 * Feeds short texts to the sheet reader and to a small table built on it, and checks cells,
 * versions and reported errors. The reader gives cells by row and column, while the table takes
 * them in turn as typed values. Errors are collected and fetched with TakeErrors.
 */
using LanternMarch.Content.Designers;
using LanternMarch.Tables;
using static LanternMarch.Content.Designers.CSVReader.Format;

namespace LanternMarch.Content.Tests.Tables;

public sealed class CSVReaderTests : TestWorld
{
    /// <summary>
    /// A line or column whose title begins with "//" drops out, as do empty lines, whichever line
    /// ending is used. The title is not counted, so the version row is row 0.
    /// </summary>
    [Theory]
    [InlineData("id,name\nver,1\na,b", CSV)]
    [InlineData("id\tname\r\n\r\nver\t1\r//x\ty\r\na\tb\n", TSV)]
    [InlineData("id\t//memo\tname\nver\t\t1\na\tm\tb", TSV)]
    [InlineData(",//,\nid,memo,name\nver,,1\na,m,b", CSV)]
    public void Comments_and_empty_lines_do_not_count(string text, CSVReader.Format format)
    {
        var reader = new CSVReader("t", text, format);
        Assert.Equal((2, 2), (reader.rowCount, reader.colCount));
        Assert.Equal(["ver", "1", "a", "b"], new[] { reader.Get(0, 0), reader.Get(0, 1), reader.Get(1, 0), reader.Get(1, 1) });
    }

    [Theory]
    [InlineData(CSV, "b,c\nxy")]
    [InlineData(TSV, @"b\cc" + "\nx")]
    public void Escapes_stand_for_what_ends_a_cell(CSVReader.Format format, string cell) =>
        Assert.Equal(cell, new CSVReader("t", "id\tname\n" + @"b\cc\nx" + "\ty", format).Get(0, 0));

    [Fact]
    public void A_short_row_is_named_by_its_line_and_lacks_its_last_cells()
    {
        var reader = new CSVReader("t", "id,name\n\nver", CSV);
        Assert.Equal("", reader.Get(0, 1));
        // The first error counts lines of the text, the empty one included; the second counts rows
        // after the title, from 0.
        Assert.Equal(
        [
            "[Table] Table[t] Error! Row[3] has 1 columns but title has 2.\nRow[3] info:\nver",
            "[Table] Cannot found data: t[row:0, col:1]",
        ], TakeErrors().Select(error => error.Split("\n  ")[0]));
    }

    [Fact]
    public void Cells_are_read_in_turn_as_what_they_are()
    {
        var table = new Cells();
        Assert.True(table.Load(new("t", "a\tb\tc\td\te\nver\t12\t\t\t\n1|2||4\ta b|c\tTRUE\t2020|1|2|3|4\t-1.5\n\t\tyes\t\t1O", TSV)));

        Assert.Equal("12", table.GetVersion());
        // An empty item in a number list is 0. The date is 2020-01-02 03:04 UTC in milliseconds.
        // In the second row "yes" is false without an error, while "1O" gives 0 and an error but
        // does not fail the load.
        Assert.Equal(["1 2 0 4;a b c;True;1577934240000;-1.5", "0;;False;0;0"], table.Read);
        Assert.Equal(["[Table] Type:'Double', String:'1O' t[2, 4]"], TakeErrors().Select(error => error.Split('\n')[0]));
    }

    /// <summary>
    /// A word among the numbers, and a date of two parts.
    /// </summary>
    [Theory]
    [InlineData("1|x\t\t\t")]
    [InlineData("1\t\t\t2020|1")]
    public void A_list_that_cannot_be_read_fails_the_table(string row)
    {
        var table = new Cells();
        Assert.False(table.Load(new("t", $"a\tb\tc\td\te\nver\t12\t\t\t\n{row}\t", TSV)));
        Assert.False(table.isLoaded);
        Assert.StartsWith("[Table] Loading table failed! - t", TakeErrors()[^1]);
    }

    sealed class Cells : CSVTable<Buff.DataSet>
    {
        internal List<string> Read { get; } = [];

        /// <summary>
        /// Each call takes the next cell, so the order of the calls must match the columns a to e.
        /// </summary>
        protected override void ParsingRow() => Read.Add(string.Join(';',
            string.Join(' ', GetIntArray()), string.Join(' ', GetStrArray()), GetBool(), GetDateTime(), GetDouble()));
    }
}
