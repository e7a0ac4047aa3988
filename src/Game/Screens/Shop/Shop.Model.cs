/*
 * Supplies the market's balances and turns purchase replies into a popup of what was bought.
 * SetData copies four currencies from the player's record into Db. Between OnOpenUI and OnCloseUI
 * two server listeners are registered; each handler presents rewards where there are some to show,
 * then tells the events that refresh balances and shelves.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>What the player can pay with in the market. While it is open, it also presents what he buys.</summary>
public sealed partial class Shop : UIDataBase<Shop, Shop.Data>
{
    public sealed class Data : IUIData
    {
        public int jewel, skullCoin;
        public BigNum hellCoin, teamCoin;
    }

    public override void SetData(object? param)
    {
        var record = UserDataMan.data;
        (Db.jewel, Db.skullCoin) = (record.asset.jewel, record.asset.skullCoin);
        (Db.hellCoin, Db.teamCoin) = (record.bigset.hellCoin, record.bigset.teamCoin);
    }

    protected override void OnOpenUI()
    {
        Hear(EVENT.REFRESH_UI, PushSoon);
        ServerMan.In.AddListener(PID.BuyBox, OnRequestBuyBox);
        ServerMan.In.AddListener(PID.BuyStuff, OnBuyStuff);
        CondiMan.BroadCastForGuideQuestUI("shop", activatedOnly: true);
    }

    protected override void OnCloseUI()
    {
        // Without a server manager there is nothing to unregister from, so closing ends here.
        if (!ServerMan.HasInstance) return;
        ServerMan.In.RemoveListener(PID.BuyBox, OnRequestBuyBox);
        ServerMan.In.RemoveListener(PID.BuyStuff, OnBuyStuff);
    }

    void OnRequestBuyBox(long pn, int code, ResData? data)
    {
        var res = (BuyBoxRes)data!;
        // A reply without unpacked rewards opens no popup, but the events below still go out.
        if (res.unpacked != null) Present(res.product, res.unpacked);
        Logic_Network.Tell(EVENT.HUNTER_PURCHASE, EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
    }

    void OnBuyStuff(long pn, int code, ResData? data)
    {
        var res = (BuyStuffRes)data!;
        var row = Tables.Shop.Get(res.product)!;
        // Only jewels are presented here, and not if the reply is marked as again. The amount
        // comes from the table row, not from the reply.
        if (row.buyKind == BuyKind.asset && row.buyTargetID == nameof(AssetKind.jewel) && res.again != true)
            Present(row.id, new RewardBox().AddItem(RewardBox.Kind.asset, row.buyTargetID, row.quantity));
        Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
    }

    /// <summary>
    /// ShopBoxOpen looks the product up by this ID, so it must be in the shop table.
    /// </summary>
    static void Present(string productID, RewardBox rewards) => UIID.Pop_ShopItemRecept.Open(new ShopBoxOpen.OpenData(productID, rewards));
}
