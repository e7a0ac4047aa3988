using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    /// <summary>Buys a product that is a box. For one that costs cash, it opens the store.</summary>
    public void RequestBuyBox(string product)
    {
        if (Shop.Get(product) is not { } row) return;
        if (row.buyKind != BuyKind.itemBox) Log.UD.E("ItemBox 아닌걸 BuyBox로 사려고함 {0}", product);
        else Client.In.BuyBox(product, purchase: null)?.AddWaiter(null, isModal: true);
    }

    /// <summary>Buys any other product.</summary>
    /// <inheritdoc cref="RequestBuyBox"/>
    public void RequestBuyStuff(string product) => Client.In.BuyStuff(product, purchase: null)?.AddWaiter(null, isModal: true);

    /// <summary>
    /// Opens some boxes of a kind, or all there are. The callback is added as a listener to these replies: the caller must remove it.
    /// </summary>
    public void RequestOpenItem(string? itemID, int? count, SvrResponseCB? callback)
    {
        var sent = Client.In.OpenItem(StringTools.IsOk(itemID) ? itemID : null, count);
        if (callback != null) ServerMan.In.AddListener(PID.OpenItem, callback);
        sent?.AddWaiter((_, _, res) => OnItemOpen(((OpenItemRes)res!).unpacked), isModal: true);
    }

    static void OnItemOpen(RewardBox unpacked)
    {
        Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW, EVENT.REFRESH_UI_INVENTORY);

        CondiMan.BroadCast(ConditionKind.weaponGet, 0, null, add, unpacked.GetTotalWeaponCount());
        foreach (var grade in Enum.GetValues<WEAPON_GRADE>())
            Count(1, grade.ToString(), unpacked.GetWeaponCount((int)grade));
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: true))
            Count(2, hunter, unpacked.GetWeaponCount(hunter));

        static void Count(int eventNo, string target, int count)
        {
            if (count > 0) CondiMan.BroadCast(ConditionKind.weaponGet, eventNo, target, add, count);
        }
    }
}
