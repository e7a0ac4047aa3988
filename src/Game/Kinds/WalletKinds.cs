namespace LanternMarch
{
    /// <summary>Small currencies, counted in whole numbers. The names are keys in records, tables and rewards, here and below.</summary>
    public enum AssetKind { NONE = 0, jewel = 1, samReserve = 2, sam5x = 3, skullCoin = 4, MAX = 5 }

    /// <summary>Currencies that grow without end.</summary>
    public enum BigsetKind { NONE = 0, essence = 1, stone = 2, stoneCw = 3, teamCoin = 4, hellCoin = 5, MAX = 6 }

    /// <summary>Tickets, spent to enter a fight or to draw its rewards again.</summary>
    public enum TicketKind { NONE = 0, elite = 1, pvp = 2, dun = 3, dundrop = 4, expedit = 5, MAX = 6 }

    /// <summary>How a product's purchases are recorded, and when the record clears.</summary>
    public enum ShopRecType { NONE = 0, ts = 1, day = 2, week = 3, sum = 4, count = 5 }
}

namespace LanternMarch.UserData
{
    /// <summary>Time that runs out while it is used.</summary>
    public enum TAssetKind { NONE = 0, spd2x = 1, spd3x = 2, MAX = 3 }
}
