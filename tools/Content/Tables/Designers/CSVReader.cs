namespace LanternMarch.Content.Designers;

/// <summary>
/// A table as designers type it: a row of column names, the version, then the rows. A row whose first cell holds // is a
/// comment; a column is one if its name holds //, or its cell in a row of such marks above the names.
/// </summary>
public sealed class CSVReader
{
    public enum Format { CSV = 0, TSV = 1 }

    const char SPLIT_CHAR_CSV = ',', SPLIT_CHAR_TSV = '\t';
    const string SKIP_TOKEN = "//";

    /// <summary>How a line break and a comma are written inside a cell, since the format has no quotes.</summary>
    const string NEWLINE_STR = @"\n", COMMA_STR = @"\c";

    readonly char splitChar;
    readonly List<string[]> rows = [];
    string[] titles = [];

    public CSVReader(string resPath, string text, Format format)
    {
        this.resPath = resPath;
        this.format = format;
        splitChar = format == Format.TSV ? SPLIT_CHAR_TSV : SPLIT_CHAR_CSV;
        Parse(format == Format.TSV ? text : text.Replace("\t", ""));
    }

    public string resPath { get; }
    public string resName => Path.GetFileName(resPath);
    public Format format { get; }
    public int rowCount => rows.Count;

    /// <summary>The columns that are no comments.</summary>
    public int colCount { get; private set; }

    /// <summary>Null for a missing file. Without a format, the file's ending decides.</summary>
    public static CSVReader? CreateFromFile(string filePath, Format? format = null)
    {
        if (File.Exists(filePath))
            return new(filePath, File.ReadAllText(filePath), format ?? GetFormat(filePath));
        LogEx.E(Log.Table, "File not found! - " + filePath);
        return null;
    }

    /// <summary>Like CreateFromFile, for a text in the built content.</summary>
    public static CSVReader? CreateFromAsset(string assetPath, Format? format = null)
    {
        if (World.Current.Content.Has(assetPath))
            return new(assetPath, World.Current.Content.ReadText(assetPath), format ?? GetFormat(assetPath));
        LogEx.E(Log.Table, "Resource Loading failed! - {0}", assetPath);
        return null;
    }

    /// <summary>The names of all columns, comments included.</summary>
    public string[] GetTitle() => titles;

    /// <summary>Row 0 is the version's. Columns count without the comments.</summary>
    public string Get(int row, int col)
    {
        if (PrimTools.HasIndex(rows, row) && PrimTools.HasIndex(rows[row], col))
            return rows[row][col];
        LogEx.E(Log.Table, "Cannot found data: {0}[row:{1}, col:{2}]", resPath, row, col);
        return "";
    }

    void Parse(string text)
    {
        var lines = MakeRows(text);
        var marks = lines.FirstOrDefault().cells ?? [];
        var titleAt = marks.Contains(SKIP_TOKEN) ? 1 : 0;
        if (lines.Count > titleAt)
            titles = lines[titleAt].cells;
        if (lines.Count <= titleAt + 1)
            return;

        int[] kept = [.. Enumerable.Range(0, titles.Length).Where(col => col >= marks.Length || !marks[col].Contains(SKIP_TOKEN))];
        colCount = kept.Length;
        foreach (var (number, line, cells) in lines.Skip(titleAt + 1))
        {
            if (cells.Length != titles.Length)
                LogEx.E(Log.Table, "Table[{4}] Error! Row[{0}] has {1} columns but title has {2}.\nRow[{0}] info:\n{3}",
                    number, cells.Length, titles.Length, line, resPath);
            rows.Add([.. kept.Where(col => col < cells.Length).Select(col => ReplaceSpecialChar(cells[col]))]);
        }
    }

    /// <summary>The lines that count. A comment in the first one marks columns.</summary>
    List<(int number, string line, string[] cells)> MakeRows(string text) =>
    [
        .. text.Replace("\r\n", "\n").Split('\r', '\n')
            .Select((line, i) => (number: i + 1, line, cells: line.Split(splitChar)))
            .Where(row => row.line != "" && (row.number == 1 || !row.cells[0].Contains(SKIP_TOKEN))),
    ];

    string ReplaceSpecialChar(string cell)
    {
        cell = cell.Replace(NEWLINE_STR, "\n");
        return format == Format.CSV ? cell.Replace(COMMA_STR, ",") : cell;
    }

    static Format GetFormat(string path) =>
        Path.GetExtension(path).Equals(".tsv", StringComparison.OrdinalIgnoreCase) ? Format.TSV : Format.CSV;
}
