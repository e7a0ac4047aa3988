/*
 * Turns the rows of the pack table into slot infos, choosing the class by the row's kind.
 */
namespace LanternMarch.Tables;

public sealed partial class PassivePack
{
    public sealed partial class DataSet
    {
        /// <summary>
        /// MakeInfo gives null for a kind without a class and OfType drops it, so the list can be
        /// shorter than the table.
        /// </summary>
        public List<Info> MakeInfoList() => [.. data.Values.Select(row => row.MakeInfo()).OfType<Info>()];
    }

    public sealed partial class Data
    {
        public Info? MakeInfo()
        {
            Info? info = kind switch
            {
                SlotKind.buy3X or SlotKind.buy2X or SlotKind.autoLv => new Timer(this),
                SlotKind.buyCoin => new BuyCoin(this),
                SlotKind.buyCoinAd => new BuyCoinAd(this),
                SlotKind.hideLv => new HideLv(this),
                SlotKind.buyCharm => new BuyCharm(this),
                SlotKind.passive => new Passive(this),
                _ => null,
            };
            if (info == null) In!.E("구현되지 않은 kind - {0}", kind);
            // The constructors set only the row and a first price; Refresh fills in the rest.
            info?.Refresh();
            return info;
        }
    }
}
