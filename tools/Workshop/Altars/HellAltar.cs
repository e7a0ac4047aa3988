/*
 * Shows a page with the player's two currencies and one row for each altar. Build lays out the
 * page, then OnOpen hands refreshUI to the UIData source and draws a first set of four altars.
 * Each draw goes through refreshUI, which passes every slot to a HellAltarElement; the row itself
 * decides whether its altar can rise.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.HellAltar;
using Slot = LanternMarch.UIData.HellAltar.Data.Slot;

namespace LanternMarch.UIAltar;

/// <summary>Four altars, and which of them can be raised.</summary>
public sealed class HellAltar : UIObject
{
    CurrencyPill tmpHellCoin, tmpJewel;
    Column root;

    protected override void Build() => this.With(Page("dungeon",
        Header("rebirth", Say("The altars", "제단"), Close, tmpHellCoin = CurrencyPill("hellCoin"), tmpJewel = CurrencyPill("jewel")),
        root = Column(gap: 12).At(Align.Top, 0, 96)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.HellAltar.In, refreshUI);
        // With 100 coins the four altars reach each outcome: the first takes no items, the second
        // lacks them, the third can rise at exactly 100, and the fourth costs too much at 150.
        refreshUI(new()
        {
            hellCoin = 100, jewel = 200,
            slots =
            [
                Altar(1, cost: 10, owned: 0, needed: 0, level: 0, "sac_candle"),
                Altar(2, cost: 100, owned: 0, needed: 2, level: 1, "sac_comb"),
                Altar(3, cost: 100, owned: 4, needed: 3, level: 2, "sac_mirror"),
                Altar(4, cost: 150, owned: 6, needed: 5, level: 0, "sac_wineJar"),
            ],
        });
    }

    /// <summary>
    /// Sets no onLevelUp. The percentage is the number written twice, so altar 3 shows 33.
    /// </summary>
    static Slot Altar(int number, int cost, int owned, int needed, int level, string item) => new()
    {
        index = number, title = $"{number}번째 제단",
        explain = $"어쩌구 저쩌구 설명 설명을 설명한다{number}", effect = $"무슨무슨 효과{number}",
        percent = $"{number}{number}", cost = cost, itemCount = owned, itemCost = needed, level = level,
        itemSprite = World.Current.Content.Sprites.Find($"icon/{item}"),
    };

    void refreshUI(Data data)
    {
        (tmpHellCoin.Amount, tmpJewel.Amount) = ($"{data.hellCoin}", $"{data.jewel}");
        // Null slots count as an empty list. Each row is measured against the whole balance, not
        // against what other altars would leave.
        root.Show(data.slots ?? [], (HellAltarElement row, Slot altar) => row.SetData(altar, data.hellCoin));
    }
}
