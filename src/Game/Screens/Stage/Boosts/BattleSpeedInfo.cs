/*
 * Shows one battle speed with its remaining time and a button to get more. Offer supplies the
 * kind, name and button, and must come before the first Refresh, which writes to that button.
 * While the card is in use, CountDown refreshes it each second and two events refresh it in
 * between. A press goes through OnClickBuy to an ad for spd2x or to a jewel purchase for spd3x.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// Sells a battle speed: how long it still lasts, and the button for more. While no more can be had, the button tells how long to wait.
/// </summary>
public sealed class BattleSpeedInfo : Component
{
    Label name, txtLeftTime;
    Image picture;
    TextButton buy;
    string price = "";

    public TAssetKind tassetKind { get; private set; }

    static bool CanPay3X => UserDataMan.data.asset.jewel >= Tables.Shop.Get3XSpeedPrice();

    protected override void Build()
    {
        Object.Add<Image>(i => i.Sprite = Sprite("inner_panel"));
        this.Size(300, 312).With(
            name = Label("", Theme.Heading).At(Align.Top, 0, 20),
            picture = Picture(null, 144).At(Align.Top, 0, 50),
            txtLeftTime = Label("", Theme.Name.In(Theme.Lantern)).At(Align.Top, 0, 192));
    }

    /// <summary>
    /// Meant for one call per card: each adds a click handler. The button's text at this moment is
    /// kept as the price, because Refresh replaces it while something is in the way.
    /// </summary>
    internal void Offer(TAssetKind kind, string name, TextButton buy)
    {
        (tassetKind, this.name.Text, picture.Sprite) = (kind, name, DynamicResourceManager.GetAssetSprite(kind.ToStr()));
        (this.buy, price) = (buy, buy.Text);
        buy.Clicked += OnClickBuy;
        this.With(buy.Size(240, 60).At(Align.Bottom, 0, 24));
    }

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.SPEED_CHANGE, Refresh);
        this.Hear<TAssetKind>(Constant.EVENT.CHANGED_TASSET, _ => Refresh());
        StartRoutine(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        while (true)
        {
            Refresh();
            yield return Wait.Seconds(1);
        }
    }

    public void Refresh()
    {
        var rule = Logic_BattleSpeed.In;
        // A running wait comes first, then, for spd2x only, a missing ad. An empty text means that
        // the button can be pressed.
        var obstacle = rule.GetWaitTime(tassetKind) > TimeSpan.Zero ? rule.GetWaitTimeText(tassetKind)
            : tassetKind == TAssetKind.spd2x && !AdsMan.In.IsReady(Ads.Kind.speed) ? NoAd
            : "";
        txtLeftTime.Object.SetActive(rule.GetLeftTime(tassetKind) > TimeSpan.Zero);
        txtLeftTime.Text = rule.GetLeftTimeText(tassetKind);
        (buy.Interactable, buy.Text) = obstacle == "" ? (true, price) : (false, obstacle);
        // Too few jewels only change the look. The button stays pressable, so that a press can
        // open the popup in OnBuy3X.
        buy.LooksOff = tassetKind == TAssetKind.spd3x && !CanPay3X;
    }

    public void OnClickBuy()
    {
        if (tassetKind == TAssetKind.spd2x) OnBuy2X();
        else if (tassetKind == TAssetKind.spd3x) OnBuy3X();
    }

    /// <summary>
    /// The purchase is requested in the callback given to the ad, not at the press itself.
    /// </summary>
    public void OnBuy2X() =>
        AdsMan.In.Show(Ads.Kind.speed, () => Logic_Network.In.RequestBuyStuff(Tables.Shop.TASSET_SPEED2X), "BattleSpeedInfo.Buy2X");

    public void OnBuy3X()
    {
        if (CanPay3X) Logic_Network.In.RequestBuyStuff(Tables.Shop.TASSET_SPEED3X);
        else UIID.Pop_NotEnoughJewel.Open();
    }
}
