using System.Globalization;
using System.Numerics;

namespace LanternMarch.Content.Designers;

// Each call reads one cell: the next one of the row, or the one that it names. A number that can't be read is logged and
// counts as 0; within a list it ends the conversion, for nobody could tell which piece is missing.
public abstract partial class CSVTable<U>
{
    CSVReader csv = new("", "", CSVReader.Format.TSV);
    int currentRow, currentCol;
    (int row, int col) lastRead;
    bool isBroken;

    protected string GetStr(int? row = null, int? col = null)
    {
        lastRead = (row ?? currentRow, col ?? currentCol++);
        return csv.Get(lastRead.row, lastRead.col);
    }

    protected void NextRow() => currentRow++;
    protected void NextCol() => MoveCol(1);
    protected void MoveCol(int count) => currentCol += count;
    protected void SkipCol(int count) => MoveCol(count);

    protected int GetInt(int? row = null, int? col = null) => Read<int>(GetStr(row, col));
    protected long GetLong(int? row = null, int? col = null) => Read<long>(GetStr(row, col));
    protected ulong GetUlong(int? row = null, int? col = null) => Read<ulong>(GetStr(row, col));
    protected float GetFloat(int? row = null, int? col = null) => Read<float>(GetStr(row, col));
    protected double GetDouble(int? row = null, int? col = null) => Read<double>(GetStr(row, col));

    /// <summary>True or false in any case; anything else is false.</summary>
    protected bool GetBool(int? row = null, int? col = null) => bool.TryParse(GetStr(row, col), out var value) && value;

    /// <summary>A member by its name.</summary>
    protected E GetEnum<E>(int? row = null, int? col = null) where E : struct, Enum
    {
        var text = GetStr(row, col);
        if (Enum.TryParse(text, out E member) && Enum.IsDefined(member))
            return member;
        Complain(text, typeof(E));
        var cells = Enumerable.Range(0, csv.colCount).Select(c => $"({c}: '{csv.Get(lastRead.row, c)}') ");
        LogEx.L(Log.to, "DUMP[{0}]: {1}", lastRead.row, string.Concat(cells));
        return default;
    }

    // These split the next cell, or a given text, at |. An empty piece is 0, and so is an empty cell.
    protected int[] GetIntArray(string? str = null) => MakeArray<int>(str);
    protected ulong[] GetUlongArray(string? str = null) => MakeArray<ulong>(str);
    protected float[] GetFloatArray(string? str = null) => MakeArray<float>(str);
    protected double[] GetDoubleArray(string? str = null) => MakeArray<double>(str);

    /// <summary>Split at | and at blanks. An empty cell holds none.</summary>
    protected string[] GetStrArray(string? str = null) => (str ?? GetStr()).Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Year, month, day, hour and minute in UTC, split at |, as milliseconds since 1970; 0 for an empty cell.</summary>
    protected long GetDateTime()
    {
        var text = GetStr();
        if (text == "")
            return 0;
        if (DateTime.TryParseExact(text, "yyyy|M|d|H|m", CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time))
            return ConvertJsTime.ToJsTime(time);
        Complain(text, typeof(DateTime));
        isBroken = true;
        return 0;
    }

    T[] MakeArray<T>(string? str) where T : struct, INumberBase<T> => [.. (str ?? GetStr()).Split('|').Select(ReadPiece<T>)];

    T ReadPiece<T>(string text) where T : struct, INumberBase<T>
    {
        isBroken |= text != "" && !T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _);
        return Read<T>(text);
    }

    T Read<T>(string text) where T : struct, INumberBase<T>
    {
        if (text == "")
            return T.Zero;
        if (T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            return number;
        Complain(text, typeof(T));
        return T.Zero;
    }

    void Complain(string text, Type type) =>
        LogEx.E(Log.Table, "Type:'{4}', String:'{0}' {1}[{2}, {3}]", text, csv.resPath, lastRead.row, lastRead.col, type.Name);
}
