using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using static LanternMarch.CondiInfo.ValueType;

namespace LanternMarch;

// A purchase in cash takes two calls: the first, without a payment, opens the store, which then makes the second one with it.
public sealed partial class Client
{
    /// <summary>Buys a product that is a box. Null if the player can't buy it, or must pay for it at the store first.</summary>
    public SentPacket? BuyBox(string productID, Payment? purchase)
    {
        if (Shop.Get(productID) is not { } row || !CheckPay(row, purchase)) return null;
        var hints = new HashSet<string>();
        ItemBox.GetRefUserDatas(hints, row.buyTargetID, fromBoxes: false);
        var req = new BuyBoxReq { product = productID, hints = hints, rtype = row.resetType, pay = purchase };
        return Send<BuyBoxRes>(PID.BuyBox, req, res => OnBuyBox(res, row));
    }

    void OnBuyBox(BuyBoxRes res, Shop.Data row)
    {
        if (res.again == true) return;
        if (res.unpacked != null) Receive(res.unpacked, res.now);
        Record.shopInfo.RecordBought(res.product, res.now);
        OnBought(row);
        TellBox(row);
    }

    /// <summary>Buys any other product.</summary>
    /// <inheritdoc cref="BuyBox"/>
    public SentPacket? BuyStuff(string productID, Payment? purchase)
    {
        if (Shop.Get(productID) is not { } row || !CheckPay(row, purchase)) return null;
        var output = BigNum.zero;
        var req = new BuyStuffReq { product = productID, buy = row.buyKind, rtype = row.resetType, pay = purchase };
        if (row.payKind == PayKind.ad) (req.param ??= new()).s = AdsMan.In.GetShowTs();
        return Send<BuyStuffRes>(PID.BuyStuff, req, res =>
        {
            if (res.again == true) return;
            ShopSale.Give(Record, row, output, res.now);
            OnBought(row);
            if (row.buyKind != BuyKind.passive) return;
            Logic_UserTeam.In.ChangedHellBuff();
            CondiMan.BroadCast(ConditionKind.hellPsv, 1, row.buyTargetID, cur, Record.hellBuff.GetLv(row.buyTargetID));
        }, beforeSend: () =>
        {
            if (row.buyKind == BuyKind.soul) (req.param ??= new()).bn = output = SoulRules.GetBringerOutput(TeamStage.SumUp(Record), Record);
        });
    }

    /// <summary>
    /// Delivers what was paid for at the store, then claims the gifts for the total spent. It does so after a repeated payment too, as the
    /// game may have ended between the two.
    /// </summary>
    public SentPacket? Deliver(string productID, Payment paid)
    {
        var sent = Shop.Get(productID)?.buyKind == BuyKind.itemBox ? BuyBox(productID, paid) : BuyStuff(productID, paid);
        return sent?.AddWaiter((_, _, _) => ClaimPayback(), isModal: false);
    }

    /// <summary>Takes the price if the player can buy the product now. True at once for what he has paid for at the store.</summary>
    bool CheckPay(Shop.Data row, Payment? purchase)
    {
        if (purchase != null && row.NeedIAP()) return true;
        var bought = Record.shopInfo.GetBoughtCount(row.id, TimeSvr.NowJs);
        if (!row.CheckBuyLimit(bought))
        {
            this.E("구매제한 횟수 초과! 현재 구매횟수: {0}", bought);
            return false;
        }
        if (!ShopLocks.IsBuyable(Record, row, TimeSvr.NowJs) || !ShopSale.CanPay(Record, row)) return false;
        if (row.NeedIAP()) QuonIAP.In.Purchase(row.id);
        else ShopSale.Pay(Record, row);
        return !row.NeedIAP();
    }

    static void OnBought(Shop.Data row)
    {
        // Counted only here, after the reply: the store may report a purchase twice.
        if (row.NeedIAP()) ShopSale.Pay(Record, row);
    }

    /// <summary>The gifts for having spent so much in cash.</summary>
    void ClaimPayback()
    {
        var gifts = Rules.GetPaybackAchievePoints(Record.shopInfo.GetTotalPay(PayKind.cash)).ConvertAll(MsgTemplate.GetPaybackMailId)
            .FindAll(id => Gift.FirstEvent.IsClaimable(Record.gifts, id))
            .ConvertAll(id => new ClaimGiftData { kind = Gift.Kind.firstEvent, param = id });
        if (gifts.Count > 0) ClaimGift(gifts);
    }

    static void TellBox(Shop.Data row)
    {
        var kind = Shop.GetKind(row.id);
        if (kind == ShopKind.helldom)
        {
            // Quests tell these apart by the kind of box and by how many are bought at once.
            var eventNo = (Shop.GetHellDomSlotType(row), Shop.GetHellDomCountType(row)) switch
            {
                (1, 1) => 1,
                (1, 10) => 10,
                (2, 1) => 2,
                (2, 10) => 20,
                _ => 0,
            };
            if (eventNo == 0) return;
            CondiMan.BroadCast(ConditionKind.helldom, 0, null, add, 1);
            CondiMan.BroadCast(ConditionKind.helldom, eventNo, null, add, 1);
        }
        else if (kind == ShopKind.hunter && Shop.IsContainHunter(row))
            CondiMan.BroadCast(ConditionKind.hunter, 0, Shop.GetHunterFromHunterPack(row), add, 1);
    }
}
