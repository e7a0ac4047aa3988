using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Sells lasting help: how much there is of it, and how much there would be. It stays open, for those who want more.</summary>
public sealed class PassivePackConfirm : UIObject
{
    PassivePack.Info info;
    PopupFrame frame;
    Image imgIcon, arrow;
    Label txtDesc, before, after;
    BuyButton buy;
    Particles fx;

    protected override void Build()
    {
        this.With(frame = PopupFrame("", "power", Close).With(
            Row(gap: 20).With(imgIcon = Picture(null, 80), txtDesc = Label("", Theme.Speech).Width(400)),
            Panel().Size(500, 72).With(Row(gap: 20, Align.Centre).Fill().With(
                before = Label("", Theme.Name),
                arrow = Icon("arrow", 32).Turned(-90),
                after = Label("", Theme.Name.In(Theme.Lantern)))),
            buy = Part<BuyButton>().Size(232, 64)));
        buy.With(fx = Part<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 24)).Hidden()).Bought += Buy;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        info = PassivePack.Get((string)param!)!.MakeInfo()!;
        (frame.Title.Text, imgIcon.Sprite, txtDesc.Text) = (Say(info.data.nameId), info.icon, Say(info.data.popDescId));
        Hear(Constant.EVENT.REFRESH_SCROLLVIEW, Refresh);
        StartRoutine(Boons.EachSecond(Refresh));
    }

    void Buy()
    {
        fx.Object.SetActive(true);
        fx.Play();
        info.Buy();
    }

    void Refresh()
    {
        info.Refresh();
        (before.Text, after.Text) = (info.GetValue(), info.IsBuyable() ? info.GetNextValue() : "");
        arrow.Object.SetActive(before.Text != "" && after.Text != "");
        buy.Show(info.MakeOffer(), isLit: true);
    }
}
