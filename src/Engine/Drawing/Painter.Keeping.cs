namespace LanternMarch.Engine;

public sealed partial class Painter
{
    (Afterimage Keeper, ulong Rank)? ground;

    /// <summary>Whether something of the last picture is to be kept, the rearmost first. To be asked once, before the next is painted.</summary>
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
