/*
 * Builds a popup with two offers side by side, each a picture, a caption from Name and a button;
 * the second button carries the price from Get3XSpeedPrice, read once as the popup is built.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Tables.Shop;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Offers a faster march: twice as fast for an ad, three times for jewels.</summary>
public sealed class Pop_BattleSpeed : UIObject
{
    protected override void Build() => this.With(PopupFrame(Say("A faster march", "더 빠른 행군"), "speed_2", Close).With(Row(gap: 16).With(
        Part<BattleSpeedInfo>(b => b.Offer(TAssetKind.spd2x, Name(TASSET_SPEED2X, "Double speed", "두 배"), PrimaryButton(Say(1011150)))),
        Part<BattleSpeedInfo>(b =>
            b.Offer(TAssetKind.spd3x, Name(TASSET_SPEED3X, "Triple speed", "세 배"), PriceButton($"{Get3XSpeedPrice()}", "jewel"))))));

    static string Name(string product, string english, string korean)
    {
        // The quantity counts seconds, so 1800 is shown as 30 minutes. The product must have a row
        // in the shop table.
        var minutes = Get(product)!.quantity / 60;
        return Say($"{english}, {minutes} min", $"{minutes}분 동안 {korean}");
    }
}
