/*
 * Shows the next present as a round button with a countdown. RefreshPresent dims it and sets the
 * time, and when the countdown ends, ShowReady lights it and lets it be pressed, which opens the
 * popup. It starts over whenever the component is enabled or PRESENT_CHANGE is told.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>The next present, beside the field: the time until it comes or, glowing, that it is ready.</summary>
public sealed class Present : Component
{
    Image imgLight, imgItem;
    Countdown txtTimer;
    Button btnReceive;

    protected override void Build()
    {
        this.Size(56, 76).With(
            imgLight = Ornament("halo").Size(180, 180).At(Align.Top, 0, -62),
            btnReceive = PieceButton("btn_round", OnClickReceiveBtn).Size(56, 56).At(Align.Top).With(
                imgItem = Picture(null, 36),
                txtTimer = Countdown(default, Theme.Small.In(Theme.Paper).Inked()).At(Align.Bottom, 0, -20)));
        txtTimer.Label.TakesTouches = true;
        txtTimer.Ended += ShowReady;
    }

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.PRESENT_CHANGE, RefreshPresent);
        RefreshPresent();
    }

    public void RefreshPresent()
    {
        var gift = Gift.Present.GetCurrent(UserDataMan.data.gifts);
        imgItem.Sprite = UIData.Present.Preview(gift, 1).infos[0].sprite;
        // Comes before the countdown gets its end, so that it cannot undo ShowReady if the wait is
        // already over.
        RefreshUI(isReady: false);
        // The wait is worked out on the server's time and only its length is added to the device's
        // clock: 90000 milliseconds end 90 seconds from now, even if that clock is wrong.
        txtTimer.End = Time.UtcNow.AddMilliseconds(gift.CalcWaitTime(TimeSvr.NowJs));
    }

    void ShowReady()
    {
        RefreshUI(isReady: true);
        // Takes the place of the time that has run out.
        txtTimer.Label.Text = Say(1130000);
    }

    void RefreshUI(bool isReady)
    {
        imgLight.Object.SetActive(isReady);
        btnReceive.Interactable = isReady;
    }

    static void OnClickReceiveBtn() => UIID.Pop_Present.Open();
}
