using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

// What screens say of the boosts whose time is bought.
public sealed partial class Logic_BattleSpeed
{
    public TimeSpan GetLeftTime(TAssetKind kind) => TimeSpan.FromSeconds(TAssetMan.In.GetLeftTime(kind));

    public string GetLeftTimeText(TAssetKind kind) => kind switch
    {
        TAssetKind.spd3x => TimeTools.ToText(GetLeftTime(kind), 3),
        TAssetKind.spd2x => TimeTools.ToText(GetLeftTime(kind), 0),
        _ => "",
    };

    public string? GetShopId(TAssetKind kind)
    {
        switch (kind)
        {
            case TAssetKind.spd3x: return Shop.TASSET_SPEED3X;
            case TAssetKind.spd2x: return Shop.TASSET_SPEED2X;
            default:
                this.E("No Shop Id! - {0}", kind);
                return null;
        }
    }

    /// <summary>How long until another one may be bought.</summary>
    public TimeSpan GetWaitTime(TAssetKind kind) => TimeSpan.FromSeconds(TAssetMan.In.GetBuyPossibleTime(GetShopId(kind)!));

    public string GetWaitTimeText(TAssetKind kind) => Shop.MakeWaitTimeText(GetWaitTime(kind));
}
