using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Offers a faster march: twice as fast for an ad, three times for jewels.</summary>
public sealed class Pop_BattleSpeed : UIObject
{
    protected override void Build() => this.With(PopupFrame(Say("A faster march", "더 빠른 행군"), "speed_2", Close).With(Row(gap: 16).With(
        Part<BattleSpeedInfo>(b => b.Offer(TAssetKind.spd2x, Say("Twice as fast", "두 배 빠르게"), PrimaryButton(Say(1011150)))),
        Part<BattleSpeedInfo>(b =>
            b.Offer(TAssetKind.spd3x, Say("Three times as fast", "세 배 빠르게"), PriceButton($"{Tables.Shop.Get3XSpeedPrice()}", "jewel"))))));
}
