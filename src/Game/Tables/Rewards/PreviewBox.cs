using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>What an item box can give, line by line.</summary>
public sealed class PreviewBox
{
    /// <param name="min">The amount, or the least; below zero for boxes that stay closed.</param>
    /// <param name="max">The most; 0 if the amount is fixed.</param>
    /// <param name="hasDetail">Whether the line is a box that can be looked into.</param>
    public sealed record Data(RewardBox.Kind kind, string id, int min, int max = 0, bool hasDetail = false)
    {
        public string name => RewardBox.GetKindName(kind, id);
        public Sprite? sprite => RewardBox.GetKindIcon(kind, id);

        public string GetCount() => max == 0 ? $"{Math.Abs(min)}" : $"{Math.Abs(min)} ~ {max}";
    }

    public readonly List<Data> infos = [];

    /// <summary>Lists the box's contents, so many times over.</summary>
    public PreviewBox CollectContentInfos(string id, int mul)
    {
        infos.Clear();
        foreach (var entry in ItemBox.Get(id).Values.SelectMany(list => list))
            if (MakeLine(entry, mul) is { } line)
                infos.Add(line);
        return this;
    }

    static Data? MakeLine(ItemBox.Entry entry, int mul) => entry switch
    {
        ItemBox.Box box => new(RewardBox.Kind.box, box.id, box.count * mul, hasDetail: box.detail),
        ItemBox.Hunter hunter => new(RewardBox.Kind.hunter, hunter.id, 1),
        ItemBox.Weapon weapon => MakeLine(RewardBox.Kind.weapon, weapon.id, weapon.range, mul),
        ItemBox.Asset asset => MakeLine(RewardBox.Kind.asset, asset.id, asset.range, mul),
        ItemBox.Bigset bigset => MakeLine(RewardBox.Kind.bigset, bigset.id, bigset.range, mul),
        ItemBox.Ticket ticket => MakeLine(RewardBox.Kind.ticket, ticket.id, ticket.range, mul),
        _ => null,
    };

    static Data MakeLine(RewardBox.Kind kind, string id, int[] range, int mul) =>
        new(kind, id, GetRange(range).min * mul, GetRange(range).max * mul);

    /// <summary>The most is 0 if the amount is fixed.</summary>
    public static (int min, int max) GetRange(int[] range) => range is [var min, var max] ? (min, max) : (range[0], 0);
}
