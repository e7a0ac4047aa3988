using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class RewardBox
{
    /// <inheritdoc cref="Unpack(string, int, IReadOnlyList{string})"/>
    public static RewardBox NewUnpack(string boxId, int count, IReadOnlyList<string> ownHunters) =>
        new RewardBox().Unpack(boxId, count, ownHunters);

    /// <inheritdoc cref="Unpack(string, int, IReadOnlyList{string})"/>
    public static RewardBox NewUnpack(string boxId, int count, Hunters hunters) => new RewardBox().Unpack(boxId, count, hunters);

    /// <inheritdoc cref="Unpack(string, int, IReadOnlyList{string})"/>
    public RewardBox Unpack(string boxId, int count, Hunters hunters) =>
        Unpack(boxId, count, hunters.MakeOwnHunterList(combatOnly: true));

    /// <summary>Opens so many boxes into this bag, with weapons for the player's fighters. Each opening draws anew.</summary>
    public RewardBox Unpack(string boxId, int count, IReadOnlyList<string> ownHunters)
    {
        ItemBox.Get(boxId).Unpack(this, count, ownHunters);
        return this;
    }
}
