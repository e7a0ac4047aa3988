/*
 * Describes the data of the altar list and of the view that confirms one altar's next level.
 * HellAltar.Data holds a slot for each altar, while HellAltarConfirm.Data describes a single altar
 * directly.
 */
namespace LanternMarch.UIData;

/// <summary>Altars that are raised with hell coins and offerings.</summary>
public sealed class HellAltar : Placeholder<HellAltar, HellAltar.Data>
{
    public sealed class Data : IUIData
    {
        public sealed class Slot
        {
            public int index;
            public Sprite? itemSprite;
            public string title = "", explain = "", effect = "", percent = "";
            public BigNum cost;
            public int itemCount, itemCost, level;
            public bool isMax;
            /// <summary>
            /// Takes an int, unlike the callback of HellAltarConfirm, which needs no argument
            /// because its Data covers one altar.
            /// </summary>
            public Action<int>? onLevelUp;
        }

        public int jewel, hellCoin;
        public List<Slot>? slots;
    }
}

/// <summary>One altar, now and a level higher.</summary>
public sealed class HellAltarConfirm : Placeholder<HellAltarConfirm, HellAltarConfirm.Data>
{
    public sealed class Data : IUIData
    {
        /// <summary>
        /// A BigNum here but an int in HellAltar.Data, so the two can't be swapped without regard
        /// to their type.
        /// </summary>
        public BigNum hellCoin;
        public string strTitle = "", strItemName = "";
        public Sprite? spItem;
        public int currnetLevel;
        public string strEffect = "";
        public BigNum curAmount, nextAmount;
        public string unit = "";
        public int curCount, needCount;
        public bool isMax;
        public BigNum cost;
        public Action? onLevelUp;
    }
}
