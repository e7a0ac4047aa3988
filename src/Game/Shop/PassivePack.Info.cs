using System.Globalization;
using LanternMarch.UserData;

namespace LanternMarch.Tables;

public sealed partial class PassivePack
{
    /// <summary>What a slot shows the player, as things stood at the last <see cref="Refresh"/>, and whether it can be bought now.</summary>
    public abstract class Info(Data data)
    {
        public Data data { get; } = data;
        public int price { get; protected set; } = Shop.GetPassivePrice(data.id, 0);

        public Shop.Data shopData => Shop.Db.data[data.id];
        public Sprite? icon => DynamicResourceManager.GetPassivePackIcons(data.icon);
        public bool isAd => shopData.payKind == PayKind.ad;

        public bool IsBuyable() => ShopLocks.IsBuyable(Record, shopData, TimeSvr.NowJs);
        public bool EnoughAsset() => Record.asset.CheckEnough(AssetKind.jewel, price);
        public virtual string GetButtonText() => price.ToString(CultureInfo.InvariantCulture);

        public abstract void Refresh();

        protected static UserDataCore Record => UserDataMan.data;
    }

    /// <summary>Souls: as many as the bringer brings in a number of deliveries.</summary>
    public sealed class BuyCoin(Data data) : Info(data)
    {
        public BigNum coin { get; private set; }

        public override void Refresh() => coin = GetSouls(shopData);
    }

    public sealed class BuyCharm(Data data) : Info(data)
    {
        public int curCharm { get; private set; }

        public override void Refresh() => curCharm = Record.asset.samReserve;
    }

    static BigNum GetSouls(Shop.Data product) => Logic_UserTeam.In.GetBringerOutputAmount() * product.quantity;
}
