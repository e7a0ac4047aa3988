namespace LanternMarch.Engine;

public sealed partial class Painter
{
    // The afterimage in the last picture, and its place in the drawing order: what lies before that is behind it.
    (Afterimage Keeper, ulong Rank)? ground;

    /// <summary>
    /// Whether an afterimage wants the last picture kept, and what of that lay behind it, the rearmost first. The renderer asks once,
    /// before the next picture is painted.
    /// </summary>
    public bool TakeKept(out ReadOnlySpan<Stretch> kept)
    {
        kept = [];
        if (ground is not { Keeper.IsWanted: true } last) return false;
        last.Keeper.IsWanted = false;
        var count = 0;
        while (count < stretchCount && ranks[count] < last.Rank) count++;
        kept = Stretches[..count];
        return true;
    }

    internal void RememberGround(Afterimage keeper) => ground = (keeper, Rank);
}
