using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A text in its rect, with tags for colour, size and bold.</summary>
public sealed class Label : Widget, IContent
{
    readonly TextBlock block = new();
    string text = "";
    float size = 16;
    Weight weight = Weight.Bold;
    Align align = Align.TopLeft;
    TextFlow flow = new(Wrap: true, Cut: false, SmallestSize: 0);
    bool takesTags = true, isRead;
    Vector2 filled = new(-1);

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            Changed();
        }
    }

    /// <summary>Never below 0, where a swinging tween may lead.</summary>
    public float Size { get => size; set => Change(ref size, Math.Max(0, value)); }
    public Weight Weight { get => weight; set { weight = value; Changed(); } }

    /// <summary>Off for what players write: their texts show as they stand.</summary>
    public bool TakesTags { get => takesTags; set => Change(ref takesTags, value); }
    public bool Wrap { get => flow.Wrap; set => Change(ref flow, flow with { Wrap = value }); }

    /// <summary>Ends in an ellipsis where the room ends, instead of running over.</summary>
    public bool Cut { get => flow.Cut; set => Change(ref flow, flow with { Cut = value }); }

    /// <summary>How small the letters may become to fit the room; 0: they keep their size.</summary>
    public float SmallestSize { get => flow.SmallestSize; set => Change(ref flow, flow with { SmallestSize = value }); }

    /// <summary>Lines in the middle are made about as long as one another.</summary>
    public Align Align
    {
        get => align;
        set
        {
            align = value;
            Change(ref flow, flow with { IsEven = value.Share().X == 0.5f });
        }
    }

    public float Outline { get; set; }
    public Colour OutlineColour { get; set; } = new(0, 0, 0);

    public TextStyle Style
    {
        set
        {
            (Size, Weight, Colour) = (value.Size, value.Weight, value.Colour);
            (Outline, OutlineColour) = (value.Outline, value.OutlineColour);
        }
    }

    public override string Shown => text;

    /// <summary>The lines as they stand now, without tags.</summary>
    public IEnumerable<string> ShownLines
    {
        get
        {
            var block = Laid();
            var lines = new List<string>();
            foreach (var line in block.Lines)
                lines.Add(string.Concat(block.Letters[line.First..line.End].ToArray().Select(l => l.Char)) + (line.IsCut ? "…" : ""));
            return lines;
        }
    }

    /// <summary>How far into the line a letter begins; for texts of one line without tags.</summary>
    internal float PenBefore(int letter) => Laid().PenBefore(letter);

    public float Measure(int axis)
    {
        Read();
        filled = new Vector2(-1);
        var width = axis == 0 ? float.PositiveInfinity : Rect.SizeSoFar.X;
        block.Fill(new Vector2(width, float.PositiveInfinity), flow with { SmallestSize = 0, Cut = false });
        return MathF.Ceiling(block.Extent[axis]);
    }

    /// <summary>The room for its lines if none may be longer than this, and they are about as long as one another.</summary>
    public float MeasureLines(float widest)
    {
        Read();
        filled = new Vector2(-1);
        block.Fill(new Vector2(widest, float.PositiveInfinity), new TextFlow(Wrap: true, Cut: false, SmallestSize: 0, IsEven: true));
        return MathF.Ceiling(block.Extent.X);
    }

    void Read()
    {
        if (isRead) return;
        block.Read(text, size, weight, takesTags);
        isRead = true;
    }

    TextBlock Laid()
    {
        Read();
        var room = Rect.Size;
        if (room == filled) return block;
        block.Fill(room, flow);
        filled = room;
        return block;
    }

    protected internal override void Paint(Painter painter)
    {
        var block = Laid();
        new TextPainter(painter, Object.WorldMatrix, Shine).Paint(block, Rect.Area, Align, Colour * Tint, Outline, OutlineColour);
    }

    void Change<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Changed();
    }

    void Changed()
    {
        (isRead, filled) = (false, new Vector2(-1));
        if (Rect.FitWidth || Rect.FitHeight) Rect.Invalidate();
    }
}
