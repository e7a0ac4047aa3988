using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>What a purchase takes from a record and gives to it.</summary>
public static class ShopSale
{
    /// <summary>The price now. That of a blessing grows with its level.</summary>
    public static int GetPrice(UserDataCore record, Shop.Data product) =>
        product.buyKind == BuyKind.passive ? product.GetPassivePrice(record.hellBuff.GetLv(product.buyTargetID)) : product.price;

    /// <summary>Always true for products that cost cash or an ad: the store and <see cref="AdsMan"/> see to those.</summary>
    public static bool CanPay(UserDataCore record, Shop.Data product)
    {
        var price = GetPrice(record, product);
        return product.payKind switch
        {
            PayKind.jewel => record.asset.CheckEnough(AssetKind.jewel, price),
            PayKind.skullCoin => record.asset.CheckEnough(AssetKind.skullCoin, price),
            PayKind.hellCoin => record.bigset.CheckEnough(BigsetKind.hellCoin, price),
            PayKind.teamCoin => record.bigset.CheckEnough(BigsetKind.teamCoin, price),
            _ => true,
        };
    }

    /// <summary>Takes the price. Cash has been paid at the store, and is only added to the player's total.</summary>
    public static void Pay(UserDataCore record, Shop.Data product)
    {
        var price = GetPrice(record, product);
        switch (product.payKind)
        {
            case PayKind.jewel: record.Pay(AssetKind.jewel, price); break;
            case PayKind.skullCoin: record.Pay(AssetKind.skullCoin, price); break;
            case PayKind.hellCoin: record.Pay(BigsetKind.hellCoin, price); break;
            case PayKind.teamCoin: record.Pay(BigsetKind.teamCoin, price); break;
            case PayKind.cash: record.shopInfo.RecordTotalPay(PayKind.cash, price); break;
        }
    }

    /// <summary>Gives a product that is no box, and records the purchase. Souls are sold as a number of the bringer's deliveries.</summary>
    public static void Give(UserDataCore record, Shop.Data product, BigNum bringerOutput, long now)
    {
        switch (product.buyKind)
        {
            case BuyKind.tasset: record.tasset.AddVal(product.buyTargetID, product.quantity); break;
            case BuyKind.asset: record.asset.AddVal(product.buyTargetID, product.quantity); break;
            case BuyKind.bigset: record.bigset.AddVal(product.buyTargetID, product.quantity); break;
            case BuyKind.passive: record.hellBuff.AddLv(product.buyTargetID, product.quantity); break;
            case BuyKind.soul: record.stageInfo.AddSoul(bringerOutput * product.quantity); break;
            case BuyKind.itemBox: Log.UD.E("Wrong Buy Kind {0}", product.buyKind); break;
        }
        record.shopInfo.RecordBought(product.id, now);
    }
}
