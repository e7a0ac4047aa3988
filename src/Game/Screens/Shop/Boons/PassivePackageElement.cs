/*
 * Shows a boon's icon, name, value and offer, and decides what a press on its button leads to.
 * Refresh stores the info, and OnBuy and TakeReward later work on that one, so Refresh must have
 * run before the button can be used.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A boon: jewels buy it in a popup, an ad at once.</summary>
public sealed class PassivePackageElement : Component
{
    PassivePack.Info _info;
    Image imgIcon;
    Label txtTitle, txtExplain, showVal;
    BuyButton buy;

    protected override void Build()
    {
        this.With(
            RowFrame().Fill(),
            imgIcon = Picture(null, 64).At(Align.TopLeft, 18, 14),
            txtTitle = Label("", Theme.Button).OneLine(smallest: 14).Width(310).At(Align.TopLeft, 98, 6),
            txtExplain = Label("", Theme.SmallBody).Width(306).At(Align.TopLeft, 98, 30),
            showVal = Label("", Theme.Text).Size(216, 44).Aligned(Align.BottomLeft).At(Align.BottomLeft, 18, 12),
            buy = Part<BuyButton>(b => b.OpensPopup = true).Size(172, 42).At(Align.BottomRight, 14, 7));
        showVal.SmallestSize = 14;
        // Attached once in Build; a row given another boon by Refresh needs no new handler, as
        // OnBuy reads _info when pressed.
        buy.Bought += OnBuy;
    }

    public void Refresh(PassivePack.Info info, bool isLit)
    {
        _info = info;
        (imgIcon.Sprite, txtTitle.Text, txtExplain.Text) = (info.icon, info.GetName(), Say(info.data.descId));
        (showVal.Text, showVal.Colour) = (info.GetValue(), info is PassivePack.Passive { lv: 0 } ? Theme.Mist : Theme.Lantern);
        buy.Show(info.MakeOffer(), isLit);
    }

    void OnBuy()
    {
        var reason = _info is PassivePack.Timer ? _info.shopData.buyTargetID : $"{_info.data.kind}";
        // The purchase waits in TakeReward, which is handed to the ad. A boon marked as an ad but
        // without an ad kind is only logged, so it never reaches the popup that sells for jewels.
        if (_info.data.GetAdKind() is { } ad) AdsMan.In.Show(ad, TakeReward, reason);
        else if (_info.isAd) AdsMan.In.E("잘못된 타입 광고구매는 2배속과 코인 말고는 없을텐데! - {0}", _info.data.kind);
        else UIID.Pop_PassivePackConfirm.Open(_info.data.id);
    }

    /// <summary>Says what came: the player would hardly notice souls that are just added to his own.</summary>
    void TakeReward()
    {
        _info.Buy();
        // GetValue reads the info, so it is refreshed before the message is put together.
        _info.Refresh();
        ShortMsg.Show(Say(_info.data.nameId), _info.GetValue());
    }
}
