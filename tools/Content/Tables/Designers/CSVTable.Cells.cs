using System.Globalization;
using System.Numerics;

namespace LanternMarch.Content.Designers;

// Each call reads one cell and goes on to the next. A cell that can't be read is logged and counts as nothing.
public abstract partial class CSVTable<U>
{
    CSVReader csv = new("", "", CSVReader.Format.TSV);
    int currentRow, currentCol;

    protected string GetStr() => csv.Get(currentRow, currentCol++);
    protected void SkipCol(int count) => currentCol += count;

    protected int GetInt() => GetNumber<int>();
    protected long GetLong() => GetNumber<long>();
    protected ulong GetUlong() => GetNumber<ulong>();
    protected float GetFloat() => GetNumber<float>();
    protected double GetDouble() => GetNumber<double>();

    /// <summary>True or false in any case; anything else is false.</summary>
    protected bool GetBool() => bool.TryParse(GetStr(), out var value) && value;

    /// <summary>A member by its name.</summary>
    protected E GetEnum<E>() where E : struct, Enum
    {
        var text = GetStr();
        if (Enum.TryParse(text, out E member) && Enum.IsDefined(member))
            return member;
        Complain(text, typeof(E));
        return default;
    }

    /// <summary>Split at |. An empty piece is 0, and so is an empty cell.</summary>
    protected T[] GetArray<T>() where T : struct, INumberBase<T> => [.. GetStr().Split('|').Select(Read<T>)];

    /// <summary>Split at | and at blanks. An empty cell holds none.</summary>
    protected string[] GetStrArray() => GetStr().Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Year, month, day, hour and minute in UTC, split at |, as milliseconds since 1970; 0 for an empty cell.</summary>
    protected long GetDateTime()
    {
        var t = GetArray<int>();
        return t is [0] ? 0 : ConvertJsTime.ToJsTime(new DateTime(t[0], t[1], t[2], t[3], t[4], 0, DateTimeKind.Utc));
    }

    T GetNumber<T>() where T : struct, INumberBase<T> => Read<T>(GetStr());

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
        LogEx.E(Log.Table, "Type:'{4}', String:'{0}' {1}[{2}, {3}]", text, csv.resPath, currentRow, currentCol - 1, type.Name);
}
