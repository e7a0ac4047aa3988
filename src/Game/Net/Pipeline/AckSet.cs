/*
 * Packs sections into one number, so that a single bitwise operation tells whether two requests
 * may touch the same section.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>The sections that a request may change, a bit each.</summary>
public readonly record struct AckSet
{
    readonly ulong bits;

    public AckSet(params ReadOnlySpan<Ack> acks)
    {
        // A section with the value 3 sets the bit worth 8. Values must stay below 64, as a larger
        // shift wraps around onto another section's bit.
        foreach (var ack in acks) bits |= ack == Ack.all ? ulong.MaxValue : 1ul << (int)ack;
    }

    AckSet(ulong bits) => this.bits = bits;

    public bool IsEmpty => bits == 0;
    public bool Contains(Ack ack) => Overlaps(new(ack));
    public bool Overlaps(AckSet other) => (bits & other.bits) != 0;

    public static AckSet operator |(AckSet a, AckSet b) => new(a.bits | b.bits);
}
