/*
 * Offers one present on two cards, and passes the choice to the actions that the data brings
 * along. Show fills both cards from the followed data, and ShowAd decides which of them is lit.
 * Whether an ad is ready can change while the popup is open, so Update keeps watching it.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Lets the player choose: the present as it is or, after an ad, multiplied.</summary>
public sealed class PopPresent : UIObject
{
    /// <summary>
    /// The buttons are 40 narrower, 312, which leaves 20 on either side.
    /// </summary>
    const float CardWidth = 352;

    /// <summary>
    /// Kept for the two buttons, which are built before any data has come.
    /// </summary>
    UIData.Present.Data _data;
    Image imgItem, imgItemBonus, plain, bonus;
    Label tmpCurrent, tmpBonus, txtBonus;
    TextButton take, watch;

    protected override void Build() => this.With(
        PopupFrame(Say("Look what the lantern found", "등불이 주워 왔어요"), "gift", Close).With(Row(gap: 16).With(
            plain = RowFrame().Size(CardWidth, 300).With(
                imgItem = Picture(null, 88).At(Align.Top, 0, 62),
                tmpCurrent = Label("", Theme.PopupTitle.In(Theme.Paper)).At(Align.Top, 0, 172),
                take = SecondaryButton(Say("As it is", "그대로 받기"), OnClickReceive).Size(CardWidth - 40, 60).At(Align.Bottom, 0, 20)),
            bonus = RowFrame().Size(CardWidth, 300).With(
                Ornament("halo").Size(300, 300).At(Align.Top, 0, -32),
                txtBonus = Label("", Theme.Moment).At(Align.TopLeft, 20, 14),
                imgItemBonus = Picture(null, 132).At(Align.Top, 0, 40),
                tmpBonus = Label("", Theme.PopupTitle).At(Align.Top, 0, 172),
                watch = PrimaryButton("", OnClickAD).Size(CardWidth - 40, 60).At(Align.Bottom, 0, 20)))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.Present.In, Show);
    }

    protected override void Update()
    {
        // The button's own state serves as memory of the last answer, so the cards are redrawn
        // only when readiness changes, not each frame.
        if (watch.Interactable != AdsMan.In.IsReady(Ads.Kind.present)) ShowAd();
    }

    void Show(UIData.Present.Data data)
    {
        _data = data;
        imgItem.Sprite = imgItemBonus.Sprite = data.icon;
        (tmpCurrent.Text, tmpBonus.Text, txtBonus.Text) = ($"x {data.count}", $"x {data.bonusCount}", $"{data.bonusRatio}{Say(1130030)}");
        ShowAd();
    }

    /// <summary>Lights the card with the ad or, if no ad is ready, the other one.</summary>
    void ShowAd()
    {
        // Comes first, since everything below reads it back. With an ad ready, the bonus card is
        // lit and taking the plain present is secondary; without one, it is the other way round.
        watch.Interactable = AdsMan.In.IsReady(Ads.Kind.present);
        watch.Text = watch.Interactable ? Say("Watch an ad", "광고 보고 받기") : NoAd;
        bonus.Sprite = Sprite(watch.Interactable ? "list_row_on" : "list_row");
        plain.Sprite = Sprite(watch.Interactable ? "list_row" : "list_row_on");
        take.Kind = watch.Interactable ? ButtonKind.Secondary : ButtonKind.Primary;
    }

    /// <summary>
    /// Only the choice is made here; whether the present can be claimed is checked by the action
    /// itself.
    /// </summary>
    void OnClickReceive() => Close(_data.onReceive);
    void OnClickAD() => Close(_data.onBonusReceive);
}
