/*
 * Fills a popup for a single boon and sells it by way of Boons, which supplies the offer, the
 * changes and the purchase. OnOpen turns the given id into an info, and a routine then calls
 * Refresh each second, so the times, level and price shown keep up with the record.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>
/// Sells a boon: what it does now, and what it would with one more. The popup stays open after a purchase, for those who want more.
/// </summary>
public sealed class PassivePackConfirm : UIObject
{
    PassivePack.Info info;
    PopupFrame frame;
    Image imgIcon;
    Label txtDesc;
    Heading level;
    Column changes;
    BuyButton buy;
    Particles fx;

    protected override void Build()
    {
        this.With(frame = PopupFrame("", "power", Close).With(
            Row(gap: 20).With(imgIcon = Picture(null, 80), txtDesc = Label("", Theme.Speech).Width(400)),
            Column(gap: 4).With(
                level = Heading("", Say("now", "지금"), Say("next", "다음")).Width(500),
                changes = Table(500)),
            buy = Part<BuyButton>().Size(232, 64)));
        buy.With(fx = Part<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 24)).Hidden()).Bought += Buy;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The opener must pass the id of an existing pack as a string, as PassivePackageElement
        // does.
        info = PassivePack.Get((string)param!)!.MakeInfo()!;
        (frame.Title.Text, imgIcon.Sprite, txtDesc.Text) = (Say(info.data.nameId), info.icon, Say(info.data.popDescId));
        Hear(Constant.EVENT.REFRESH_SCROLLVIEW, Refresh);
        // The routine refreshes before its first wait, so OnOpen needs no Refresh of its own.
        StartRoutine(Boons.EachSecond(Refresh));
    }

    void Buy()
    {
        // The sparks are hidden in Build and must be made active before they can play.
        fx.Object.SetActive(true);
        fx.Play();
        info.Buy();
    }

    void Refresh()
    {
        info.Refresh();
        // At level 3 this reads "Level 3"; at level 0, or for a boon without levels, "What it
        // does".
        level.Text = info is PassivePack.Levelled { lv: > 0 and var lv } ? Say($"Level {lv}", $"{lv}레벨") : Say("What it does", "효과");
        changes.Show(info.GetChanges(), (Fact fact, Boons.Change change) => fact.Show(change.Name, change.Now, change.Then));
        buy.Show(info.MakeOffer(), isLit: true);
    }
}
