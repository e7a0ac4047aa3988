/*
 * Shows the speed that Logic_BattleSpeed's mode stands for, with the time left. Refresh does all
 * the drawing and is reached three ways: by the CHANGED_USERBUFF event, by a touch on the button,
 * and twice a second from Watch. It compares mode and seconds with what is shown, so these calls
 * may overlap at little cost.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Logic_BattleSpeed;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>
/// How fast the fight runs, and for how long. While the player has turned his boost off, the speed that he could have blinks beside it.
/// </summary>
public sealed class UIGameSpeed : Component
{
    Image _sp_speed, pill;
    Label txt_leftTime;
    FadeIcon fadeIcon;
    (SpdBufMode Mode, int Seconds) shown = (SpdBufMode.none, -1);

    static Logic_BattleSpeed Rule => Logic_BattleSpeed.In;

    protected override void Build() => this.Size(180, 64).With(
        pill = Ornament("counter_pill").Size(116, 36).At(Align.Right, 26).With(
            txt_leftTime = Label("", Theme.Number).At(Align.Right, 46)),
        PieceButton("btn_round", OnBtnGameSpeed).Size(64, 64).At(Align.Right).With(_sp_speed = Picture(null, 42)),
        fadeIcon = Picture(null, 36).At(Align.Right, 72).Object.Add<FadeIcon>());

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.CHANGED_USERBUFF, Refresh);
        StartRoutine(Watch());
    }

    public void Refresh()
    {
        var mode = Rule.bufMode;
        // For x3Ub both sources add up: 120 seconds of the asset and 300 of the buff give 420.
        // Modes not listed, x1Force among them, count as x1 with no time left, which hides the
        // pill.
        var (speed, left) = mode switch
        {
            SpdBufMode.x2Ta => (GAME_SPEED.x2, TAssetMan.In.GetLeftTime(TAssetKind.spd2x)),
            SpdBufMode.x3Ta => (GAME_SPEED.x3, TAssetMan.In.GetLeftTime(TAssetKind.spd3x)),
            SpdBufMode.x3Ub => (GAME_SPEED.x3, TAssetMan.In.GetLeftTime(TAssetKind.spd3x) + UserBuffMan.In.RemainTime(UserBuff.spd3x)),
            _ => (GAME_SPEED.x1, 0),
        };
        // The field starts with -1 seconds, which differs from the 0 of a mode without a boost, so
        // the first call draws even then.
        if ((mode, left) == shown) return;
        shown = (mode, left);
        _sp_speed.Sprite = GetSpriteImage(speed);
        txt_leftTime.Text = left > 0 ? TimeTools.MakeTimeText(0, 0, left, 0) : "";
        pill.Object.SetActive(left > 0);
        ShowSmallNotice(mode == SpdBufMode.x1Force);
    }

    public static Sprite GetSpriteImage(GAME_SPEED speed) => Sprite($"icon_speed_{(int)speed}");

    public void OnBtnGameSpeed()
    {
        // With a boost, a touch switches it off or on again; without one, it offers one, but only
        // in the Normal mode.
        if (Rule.HasBoost()) Rule.ToggleForceChange();
        else if (StageMan.In.curMode == GAME_MODE.Normal) UIID.Pop_BattleSpeed.Open();
        Refresh();
    }

    public void ShowSmallNotice(bool on)
    {
        if (on) fadeIcon.SetIcon(GetSpriteImage(Rule.GetSuitableGameSpeed()));
        fadeIcon.ToggleAnim(on);
    }

    IEnumerator<Wait> Watch()
    {
        // Time runs down without an event, so the countdown has to be polled.
        while (true)
        {
            Refresh();
            yield return Wait.Seconds(0.5f);
        }
    }
}
