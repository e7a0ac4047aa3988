namespace LanternMarch.UIData;

/// <summary>What the player owns, in one list. It has no UIDataKind, and no screen shows it.</summary>
public sealed class Inventory : Placeholder<Inventory, Inventory.Data>
{
    public sealed class Data : IUIData
    {
        public enum ItemType { asset = 0, itemBox = 1 }

        public sealed class Slot
        {
            public ItemType type;
            public string itemID = "";
            public Sprite? sprite;
            public int count;
            public Action<Slot>? open;
        }

        public List<Slot>? slots;
    }
}
