namespace LanternMarch.Tables;

// The entries that give so many of one thing.
public sealed partial class ItemBox
{
    static int Draw(int[] range) => range is [var min, var max] ? Rands.Range(min, max) : range[0];

    public abstract class Counted : Entry
    {
        /// <summary>One number, or the least and the most.</summary>
        public int[] range = [];

        protected int Draw() => ItemBox.Draw(range);
    }

    public abstract class Currency : Counted
    {
        [RowOf(TableKind.Assets)] public string id = "";
    }

    /// <summary>By the names of <see cref="AssetKind"/>.</summary>
    public sealed class Asset : Currency
    {
        public bool CheckValid() => PrimTools.ToEnum(id, AssetKind.NONE, ignoreCase: false) != AssetKind.NONE;

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => res.AddItem(RewardBox.Kind.asset, id, Draw());
        internal override void AddRefUserDatas(ISet<string> refs) => refs.Add("asset");
    }

    /// <summary>By the names of <see cref="BigsetKind"/>.</summary>
    public sealed class Bigset : Currency
    {
        public bool CheckValid() => PrimTools.ToEnum(id, BigsetKind.NONE, ignoreCase: false) != BigsetKind.NONE;

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => res.AddItem(RewardBox.Kind.bigset, id, Draw());
        internal override void AddRefUserDatas(ISet<string> refs) => refs.Add("bigset");
    }

    /// <summary>By the names of <see cref="TicketKind"/>.</summary>
    public sealed class Ticket : Currency
    {
        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => res.AddItem(RewardBox.Kind.ticket, id, Draw());
        internal override void AddRefUserDatas(ISet<string> refs) => refs.Add("tickets");
    }

    public sealed class Weapon : Counted
    {
        [RowOf(TableKind.Weapon)] public string id = "";

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => res.AddItem(RewardBox.Kind.weapon, id, Draw());
        internal override void AddRefUserDatas(ISet<string> refs) => refs.UnionWith(["weapons", "hunters"]);
    }

    /// <summary>For any altar: the id is only for those who write the table.</summary>
    public sealed class Sacrifice : Counted
    {
        public string id = "";

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters)
        {
            if (Altar.GetRandomSacrifice() is { } altar) res.AddItem(RewardBox.Kind.sacrifice, altar, Draw());
        }

        internal override void AddRefUserDatas(ISet<string> refs) => refs.Add("altars");
    }
}
