using System.Globalization;

namespace LanternMarch.Tables;

public sealed partial class Shop
{
    public sealed class Data : IHasReferences
    {
        /// <summary>Also the id at the store, of what is paid in cash.</summary>
        public string id = "";
        [TextId] public int nameLangId;

        /// <summary>The section, a dot and the section's own codes, as in hunter.DK.own.</summary>
        public string category = "";

        public BuyKind buyKind;
        public string buyTargetID = "";

        /// <summary>How much each purchase gives; seconds, of time.</summary>
        public int quantity;

        /// <summary>Purchases until the record is cleared, 0 for any number.</summary>
        public int buyLimit;

        public PayKind payKind;

        /// <summary>At first, what each level adds, and the most; 0 for no such limit.</summary>
        public int price, priceAdd, priceMax;

        public ShopRecType resetType;

        /// <summary>Seconds from one purchase to the next, of <see cref="ShopRecType.ts"/>.</summary>
        public int resetVal;

        public bool NeedIAP() => payKind == PayKind.cash;
        public int GetPrice() => price;

        public int GetPassivePrice(int lv)
        {
            var full = price + lv * priceAdd;
            return priceMax == 0 ? full : Math.Min(full, priceMax);
        }

        /// <summary>The store's own text counts for what is paid in cash, as soon as it is known.</summary>
        public string GetPriceString(string? storePrice) =>
            NeedIAP() && !string.IsNullOrEmpty(storePrice) ? storePrice : price.ToString(CultureInfo.InvariantCulture);

        /// <summary>Whether one more may be bought.</summary>
        public bool CheckBuyLimit(int boughtCount) => buyLimit == 0 || boughtCount < buyLimit;

        IEnumerable<(string field, ReferenceAttribute leadsTo, string id)> IHasReferences.References
        {
            get
            {
                if (GetTargetTable() is { } table) yield return (nameof(buyTargetID), new RowOfAttribute(table), buyTargetID);

                // The jewels' categories are the names of their icons.
                if (category.StartsWith(nameof(ShopKind.jewel))) yield return (nameof(category), new SpriteInAttribute("shop"), category);
            }
        }

        TableKind? GetTargetTable() => buyKind switch
        {
            BuyKind.itemBox => TableKind.ItemBox,
            BuyKind.bigset or BuyKind.asset or BuyKind.userBuff => TableKind.Assets,
            BuyKind.passive => TableKind.PassivePack,
            _ => null,
        };
    }
}
