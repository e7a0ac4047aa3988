namespace LanternMarch.Tables;

// The entries that give so many of one thing.
public sealed partial class ItemBox
{
    static int Draw(int[] range) => range is [var min, var max] ? Rands.Range(min, max) : range[0];

    public abstract class Counted : Entry
    {
        /// <summary>One number, or the least and the most.</summary>
        public int[] range = [];

        private protected abstract RewardBox.Kind Kind { get; }

        internal override void AddRefUserDatas(ISet<string> refs) => refs.UnionWith(RewardBox.GetSections(Kind));

        private protected void Give(RewardBox res, string id) => res.AddItem(Kind, id, Draw(range));
    }

    public abstract class Currency : Counted
    {
        [RowOf(TableKind.Assets)] public string id = "";

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => Give(res, id);
    }

    /// <summary>By the names of <see cref="AssetKind"/>.</summary>
    public sealed class Asset : Currency
    {
        private protected override RewardBox.Kind Kind => RewardBox.Kind.asset;

        public bool CheckValid() => PrimTools.ToEnum(id, AssetKind.NONE, ignoreCase: false) != AssetKind.NONE;
    }

    /// <summary>By the names of <see cref="BigsetKind"/>.</summary>
    public sealed class Bigset : Currency
    {
        private protected override RewardBox.Kind Kind => RewardBox.Kind.bigset;

        public bool CheckValid() => PrimTools.ToEnum(id, BigsetKind.NONE, ignoreCase: false) != BigsetKind.NONE;
    }

    /// <summary>By the names of <see cref="TicketKind"/>.</summary>
    public sealed class Ticket : Currency
    {
        private protected override RewardBox.Kind Kind => RewardBox.Kind.ticket;
    }

    public sealed class Weapon : Counted
    {
        [RowOf(TableKind.Weapon)] public string id = "";

        private protected override RewardBox.Kind Kind => RewardBox.Kind.weapon;

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => Give(res, id);
    }

    /// <summary>Sacrifices for an altar that is drawn. The id is only a note for whoever writes the table.</summary>
    public sealed class Sacrifice : Counted
    {
        public string id = "";

        private protected override RewardBox.Kind Kind => RewardBox.Kind.sacrifice;

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters)
        {
            if (Altar.GetRandomSacrifice() is { } altar) Give(res, altar);
        }
    }
}
