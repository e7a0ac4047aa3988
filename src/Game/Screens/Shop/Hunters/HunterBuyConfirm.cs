/*
 * Presents one hunter on a page. OnOpen passes the request to the model through Follow, and
 * Refresh draws the figure and the words and keeps the Data for the button. Pressing the button
 * runs the model's goShop, which opens the shop at this hunter's offers, and then closes the page.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Introduces a hunter who hasn't joined, and leads to the shop, where he can be bought.</summary>
public sealed class HunterBuyConfirm : UIObject
{
    const float Scale = 3;

    /// <summary>
    /// Set by Refresh and read when the button is pressed, so a Refresh has to come before the
    /// first press.
    /// </summary>
    UIData.HunterBuyConfirm.Data _data;
    Figure skel;
    HunterWords words;

    protected override void Build() => this.With(Page(NightMarket,
        Header("hunters", Say("Somebody who might join", "함께할지도 모르는 분"), Close),
        Ornament("halo").Size(720, 720).At(Align.Centre, -300, -20),
        skel = Figure("darkKnight", Scale).At(Align.Bottom, -300, 130),
        Column(gap: 36, Align.Top).Padding(48, 40, 48, 40).Also<Column, Image>(i => i.Sprite = Sprite("window_panel")).At(Align.Right, 60, -20).With(
            words = Part<HunterWords>(),
            PrimaryButton(Say("To the night market", "야시장으로"), OnClickshop).Size(280, 64))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.HunterBuyConfirm.In, Refresh, param);
    }

    void Refresh(UIData.HunterBuyConfirm.Data data)
    {
        _data = data;
        skel.Show(data.hunter.skeletonData, Scale);
        words.Show(data.hunter);
    }

    void OnClickshop()
    {
        _data.goShop();
        Close();
    }
}
