using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>How a text deals with the room it has. Even lines are about as long as one another: no word stands alone on the last.</summary>
readonly record struct TextFlow(bool Wrap, bool Cut, float SmallestSize, bool IsEven = false);

record struct Line(int First, int End, float Width, float Height, float Size, bool IsCut = false);

/// <summary>A text broken into lines. Its arrays are kept from text to text.</summary>
sealed class TextBlock
{
    // Rounding must not break a line in a box that was made to fit it.
    const float Slack = 0.01f;

    /// <summary>From line to line, in sizes of letters.</summary>
    const float LineSpacing = 1.25f;

    Letter[] letters = [];
    Line[] lines = [];
    int letterCount, lineCount;
    float size;
    bool isWordBroken;

    internal ReadOnlySpan<Letter> Letters => letters.AsSpan(0, letterCount);
    internal ReadOnlySpan<Line> Lines => lines.AsSpan(0, lineCount);
    internal Letter Ellipsis { get; private set; }

    /// <summary>The factor that made the letters small enough to fit; 1: they are as large as asked.</summary>
    internal float Scale { get; private set; } = 1;

    internal Vector2 Extent { get; private set; }

    /// <summary>The pen's way from the start of the line to before a letter, or to behind the last one.</summary>
    internal float PenBefore(int letter) => letter < letterCount ? letters[letter].X : letterCount == 0 ? 0 : EndOf(letterCount - 1);

    float EndOf(int letter) => letters[letter].X + letters[letter].Advance * Scale;

    internal void Read(string text, float size, Weight weight, bool takesTags)
    {
        this.size = size;
        if (letters.Length < text.Length) letters = new Letter[Math.Max(16, text.Length)];
        letterCount = 0;
        var rich = new RichText(text, size, weight, takesTags);
        Ellipsis = rich.Make('…');
        while (rich.Next(out var character)) letters[letterCount++] = rich.Make(character);
    }

    /// <summary>Breaks the text for a box: smaller letters first if it may, then an ellipsis.</summary>
    internal void Fill(Vector2 box, TextFlow flow)
    {
        var width = flow.Wrap ? box.X : float.PositiveInfinity;
        Scale = 1;
        Break(width);
        if (flow.SmallestSize > 0)
            for (var smaller = size - 1; smaller >= flow.SmallestSize && !Fits(box); smaller--)
            {
                Scale = smaller / size;
                Break(width);
            }
        if (flow.IsEven && lineCount > 1 && !isWordBroken) Even();
        if (flow.Cut && !Fits(box)) Cut(box);
    }

    /// <summary>Narrows the widest line, word by word, as long as that takes no further line.</summary>
    void Even()
    {
        var count = lineCount;
        float narrowest;
        do
        {
            narrowest = Extent.X;
            Break(narrowest - 1);
        }
        while (lineCount == count && !isWordBroken && Extent.X < narrowest);
        Break(narrowest);
    }

    bool Fits(Vector2 box) => !isWordBroken && Extent.X <= box.X + Slack && Extent.Y <= box.Y + Slack;

    void Break(float width)
    {
        (lineCount, isWordBroken, Extent) = (0, false, Vector2.Zero);
        int first = 0, afterSpace = 0;
        var x = 0f;
        for (var i = 0; i < letterCount; i++)
        {
            ref var letter = ref letters[i];
            var advance = letter.Advance * Scale;
            if (letter.Char == '\n')
            {
                AddLine(first, i);
                (first, afterSpace, x) = (i + 1, i + 1, 0);
                continue;
            }
            if (x + advance > width + Slack && letter.Char != ' ' && i > first)
            {
                isWordBroken |= afterSpace <= first;
                var end = afterSpace > first ? afterSpace : i;
                AddLine(first, end);
                (first, afterSpace, x) = (end, end, 0);
                i = end - 1;
                continue;
            }
            letter.X = x;
            x += advance;
            if (letter.Char == ' ') afterSpace = i + 1;
        }
        AddLine(first, letterCount);
    }

    void AddLine(int first, int end)
    {
        while (end > first && letters[end - 1].Char == ' ') end--;
        var tallest = first == end ? size * Scale : 0;
        for (var i = first; i < end; i++) tallest = Math.Max(tallest, letters[i].Size * Scale);
        var width = end == first ? 0 : EndOf(end - 1);
        if (lineCount == lines.Length) Array.Resize(ref lines, Math.Max(2, lineCount * 2));
        lines[lineCount++] = new Line(first, end, width, tallest * LineSpacing, tallest);
        Extent = new Vector2(Math.Max(Extent.X, width), Extent.Y + tallest * LineSpacing);
    }

    void Cut(Vector2 box)
    {
        var height = lines[0].Height;
        var kept = 1;
        while (kept < lineCount && height + lines[kept].Height <= box.Y + Slack) height += lines[kept++].Height;
        var isShortened = kept < lineCount;
        lineCount = kept;
        for (var i = 0; i < lineCount; i++)
            if (lines[i].Width > box.X + Slack || isShortened && i == lineCount - 1) Shorten(ref lines[i], box.X);
        Extent = new Vector2(Math.Min(Extent.X, box.X), height);
    }

    void Shorten(ref Line line, float width)
    {
        var dots = Ellipsis.Advance * Scale;
        var end = line.End;
        while (end > line.First && (letters[end - 1].Char == ' ' || EndOf(end - 1) + dots > width)) end--;
        var before = end == line.First ? 0 : EndOf(end - 1);
        line = line with { End = end, Width = before + dots, IsCut = true };
    }
}
