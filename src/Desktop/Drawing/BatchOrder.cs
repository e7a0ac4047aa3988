using LanternMarch.Engine;

namespace LanternMarch.Desktop;

/// <summary>
/// Brings a picture's stretches into an order that takes few draw calls. Each joins an earlier one of the same page, unless it
/// would slip under something that it has to cover: so all the labels of a screen are drawn in one go, though each lies on a frame.
/// </summary>
sealed class BatchOrder
{
    struct Batch
    {
        public TexturePage Page;
        public Box Clip;

        /// <summary>The stretch that joined last, how many have joined and, once all have, the next one's place in the order.</summary>
        public int Newest, Count, Next;
    }

    Batch[] batches = [];
    Stretch[] ordered = [];
    Box[] boxes = [];
    int[] batchOf = [], older = [];
    int batchCount;

    /// <summary>Good until the next call.</summary>
    public ReadOnlySpan<Stretch> Arrange(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<Stretch> stretches)
    {
        if (stretches.Length > ordered.Length) Grow(stretches.Length * 2);
        batchCount = 0;
        for (var i = 0; i < stretches.Length; i++)
        {
            boxes[i] = BoxAround(vertices.Slice(stretches[i].First * 4, stretches[i].Count * 4)).And(stretches[i].Clip);
            Join(i, stretches[i]);
        }

        var end = 0;
        for (var b = 0; b < batchCount; b++) (batches[b].Next, end) = (end, end + batches[b].Count);
        for (var i = 0; i < stretches.Length; i++) ordered[batches[batchOf[i]].Next++] = stretches[i];
        return ordered.AsSpan(0, end);
    }

    void Join(int index, in Stretch stretch)
    {
        var b = batchCount - 1;
        while (b >= 0 && !(batches[b].Page == stretch.Page && batches[b].Clip == stretch.Clip))
            b = Covers(index, batches[b].Newest) ? -1 : b - 1;
        if (b < 0) batches[b = batchCount++] = new Batch { Page = stretch.Page, Clip = stretch.Clip, Newest = -1 };
        (batchOf[index], older[index]) = (b, batches[b].Newest);
        batches[b].Newest = index;
        batches[b].Count++;
    }

    bool Covers(int index, int newest)
    {
        for (var other = newest; other >= 0; other = older[other])
            if (boxes[index].Overlaps(boxes[other])) return true;
        return false;
    }

    static Box BoxAround(ReadOnlySpan<Vertex> corners)
    {
        var box = new Box(corners[0].Position, corners[0].Position);
        foreach (ref readonly var corner in corners) box = box.Or(new Box(corner.Position, corner.Position));
        return box;
    }

    void Grow(int size)
    {
        (batches, ordered, boxes) = (new Batch[size], new Stretch[size], new Box[size]);
        (batchOf, older) = (new int[size], new int[size]);
    }
}
