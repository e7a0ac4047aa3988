namespace LanternMarch.Content;

/// <summary>Collects an animation's columns; one that never leaves its usual value is left out.</summary>
sealed class RowWriter(int frames)
{
    readonly List<short[]> columns = [];

    public short Width => (short)columns.Count;

    /// <summary>The new column's number, or -1.</summary>
    public short Add(Func<int, float> value, float usual, float steps)
    {
        var column = new short[frames];
        for (var f = 0; f < frames; f++) column[f] = checked((short)MathF.Round(value(f) * steps));
        if (column.All(v => v == (short)(usual * steps))) return -1;
        columns.Add(column);
        return (short)(columns.Count - 1);
    }

    public short[] Rows()
    {
        var rows = new short[frames * Width];
        for (var f = 0; f < frames; f++)
            for (var c = 0; c < Width; c++) rows[f * Width + c] = columns[c][f];
        return rows;
    }
}
