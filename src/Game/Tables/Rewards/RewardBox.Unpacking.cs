using LanternMarch.Tables;

namespace LanternMarch;

public sealed partial class RewardBox
{
    /// <inheritdoc cref="Unpack"/>
    public static RewardBox NewUnpack(string boxId, int count, IReadOnlyList<string> ownHunters) =>
        new RewardBox().Unpack(boxId, count, ownHunters);

    /// <summary>Opens so many boxes into this bag, with weapons for the player's fighters. Each opening draws anew.</summary>
    public RewardBox Unpack(string boxId, int count, IReadOnlyList<string> ownHunters)
    {
        ItemBox.Get(boxId).Unpack(this, count, ownHunters);
        return this;
    }
}
