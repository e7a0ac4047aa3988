using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

public sealed partial class Portrait_Hunter
{
    Image _sp_lv_up_possible_arrow, notiAutoLv, soul;
    RebirthMark rebirths;
    Label _lb_soul_cost, fallen;

    protected override void Build()
    {
        base.Build();
        Foot.With(soul = Icon("soul", 18), _lb_soul_cost = Label("", Theme.Text));
        this.With(
            rebirths = RebirthMark(Theme.Small),
            notiAutoLv = Picture(DynamicResourceManager.GetAssetSprite("autoLv"), 28).At(Align.TopLeft, -4, -8).Hidden(),
            _sp_lv_up_possible_arrow = Icon("arrow", 32).At(Align.TopRight, -4, -8).Hidden(),
            // The last, to be read over the arrow: beside the boon's mark, there is no room for both.
            fallen = Label(Say("Back\nnext stage", "다음 판에\n일어나요"), Theme.Small.Inked()).Aligned(Align.Centre).Hidden());
        _sp_lv_up_possible_arrow.Object.Add<Timeline>().Add("WeaponUpArrow", 0.8f, share =>
            _sp_lv_up_possible_arrow.Rect.Shift = new(0, 4 * MathF.Sin(share * MathF.Tau)), loops: true);
        Object.Add<PortraitButton>(b => btn_repeater = b).onClick += OnClickSoulLevelUp;
    }

    protected override void ShowAlive(bool isAlive)
    {
        base.ShowAlive(isAlive);
        fallen.Object.SetActive(!isAlive);
    }

    /// <summary>A fallen hunter's word keeps clear of the boon's mark, and without it of the arrow in the other corner.</summary>
    void ShowBoon(bool isOn)
    {
        notiAutoLv.Object.SetActive(isOn);
        fallen.At(Align.Top, isOn ? 9 : -9, -2);
    }

    /// <summary>
    /// A hunter who can be raised shows it by his face, gauge, arrow and a green foot. He doesn't glow: seven at once would be too much.
    /// </summary>
    void Draw(Offer offer)
    {
        Level.Text = StringTools.ToLv(offer.Level);
        rebirths.Level = offer.Rebirths;
        // Beside the level, clear of the face, but for one with four digits: that fills its line.
        if (offer.Level < 1000) rebirths.At(Align.TopRight, 5, 56);
        else rebirths.At(Align.TopLeft, 4, 36);
        Frame.Sprite = Sprite(offer.CanRaise ? "hunter_card_ready" : "hunter_card");
        soul.Object.SetActive(!offer.CanRaise && !offer.IsMax);
        _lb_soul_cost.Colour = offer.CanRaise ? Theme.Paper : Theme.Bone;
        _lb_soul_cost.Text = offer.IsMax ? Say(Constant.UI.MAX)
            : offer.CanRaise ? Say(40000)
            : offer.Cost.CutDecimalRound().ToString("0.0");
        _sp_lv_up_possible_arrow.Object.SetActive(offer.CanRaise);
        MoveFace(offer.CanRaise);
    }
}
