namespace LanternMarch.Engine;

/// <summary>Quads that follow one another in the picture and share their page and clip: First and Count are in quads.</summary>
public record struct Stretch(TexturePage Page, Box Clip, int First, int Count);

public sealed partial class Painter
{
    Stretch[] stretches = new Stretch[256];
    ulong[] ranks = new ulong[256];
    int stretchCount;
    bool mayContinue;
    readonly Stack<(int FirstStretch, ulong Rank)> groups = [];

    /// <summary>The picture, the rearmost first.</summary>
    public ReadOnlySpan<Stretch> Stretches => stretches.AsSpan(0, stretchCount);

    internal int OpenGroups => groups.Count;

    /// <summary>
    /// From here to the end of the current scope, everything is sorted only among itself and stands in the picture as
    /// one thing, at the layer and order that now hold.
    /// </summary>
    public void BeginGroup()
    {
        groups.Push((stretchCount, Rank));
        mayContinue = false;
    }

    internal void EndGroups(int left)
    {
        while (groups.Count > left)
        {
            var (first, rank) = groups.Pop();
            Sort(first);
            for (var i = first; i < stretchCount; i++) ranks[i] = rank | (uint)i;
            mayContinue = false;
        }
    }

    /// <summary>Layer, order, and room for the turn in the lowest 24 bits.</summary>
    ulong Rank => (ulong)State.Layer << 56 | (ulong)((uint)State.Order ^ 0x8000_0000) << 24;

    void ClearStretches()
    {
        stretches.AsSpan(0, stretchCount).Clear();
        stretchCount = 0;
        mayContinue = false;
    }

    /// <summary>Counts one more quad to the last stretch, or to a new one if page, clip or place in the picture changed.</summary>
    void Continue(TexturePage page, in Box clip)
    {
        var rank = Rank;
        if (mayContinue)
        {
            ref var last = ref stretches[stretchCount - 1];
            if (last.Page == page && ranks[stretchCount - 1] >> 24 == rank >> 24 && last.Clip == clip)
            {
                last.Count++;
                return;
            }
        }
        if (stretchCount == stretches.Length)
        {
            Array.Resize(ref stretches, stretchCount * 2);
            Array.Resize(ref ranks, stretchCount * 2);
        }
        ranks[stretchCount] = rank | (uint)stretchCount;
        stretches[stretchCount++] = new Stretch(page, clip, vertexCount / 4, 1);
        mayContinue = true;
    }

    void Sort(int first) => ranks.AsSpan(first, stretchCount - first).Sort(stretches.AsSpan(first, stretchCount - first));
}
