/*
 * Presents the next numbered bundle with its contents and price, or an open chest and a farewell
 * once none is left. Build makes both views a single time, and Show switches between them and
 * fills in the bundle. A purchase goes from the buy button through OnClickBuyPackage to the
 * delegate in the model's data, and the thanks appear only when the model calls back.
 */
using LanternMarch.UI;
using LanternMarch.UIShop;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIEvent;

/// <summary>The numbered bundle that is for sale now. Buying it brings the next.</summary>
public sealed class AlivePackage() : PackageTab<UIData.AlivePackage.Data>(UIDataKind.AlivePackage)
{
    /// <summary>
    /// Kept from the latest Show, because the buy button's event brings no data along.
    /// </summary>
    UIData.AlivePackage.Data _apData;
    Rect objNumbering;
    Label txtPackageNumber, txtPackageName;
    Component _objBlind;
    Row _objParent;
    BuyButton buy;

    protected override void Build()
    {
        this.With(
            objNumbering = Area().Fill().With(
                txtPackageNumber = Label("", Theme.Text.In(Theme.Bone)).At(Align.Top, 0, 36),
                txtPackageName = Label("", Theme.PopupTitle).At(Align.Top, 0, 62),
                Ornament("halo").Size(640, 360).At(Align.Centre, 0, 10),
                _objParent = Large(Row(gap: 16)).At(Align.Centre, 0, -4),
                Shelves.TestPurchases().At(Align.BottomLeft, 20, 34),
                buy = Part<BuyButton>().Size(280, 64).At(Align.BottomRight, 20, 24)),
            _objBlind = Emptiness("chest_open", Label(
                Say("You bought every single one. I am out of bundles, and of words.", "다 사셨어요. 꾸러미도 할 말도 떨어졌네요."),
                Theme.Speech.In(Theme.Mist))));
        buy.Bought += OnClickBuyPackage;
    }

    protected override void Show(UIData.AlivePackage.Data data)
    {
        _apData = data;
        _objBlind.Object.SetActive(data.isBuyAll);
        // Stops here when all is bought: the model fills in no product or slots in that case, so
        // nothing below may read them.
        if (!objNumbering.Appear(!data.isBuyAll)) return;
        var all = Tables.Rules.Db.data.alivePackStep;
        txtPackageNumber.Text = Say($"Bundle {data.no} of {all}", $"{all}개 중 {data.no}번째");
        txtPackageName.Text = data.product.name;
        _objParent.Show(data.slots, (PopRewardElement element, UIItemInfo info) => element.Size(128, 156).SetData(info));
        buy.Show(data.product.offer, isLit: true);
    }

    static Row Large(Row row)
    {
        // Enlarges the whole row, text and pictures alike: a reward of 128 by 156 is drawn at
        // about 179 by 218.
        row.Object.LocalScale = new(1.4f);
        return row;
    }

    void OnClickBuyPackage()
    {
        // By the time of the message, the data already holds the next bundle.
        var bought = _apData.product.name;
        _apData.purchase(() => ShortMsg.Show(Say(1009270, bought)));
    }
}
