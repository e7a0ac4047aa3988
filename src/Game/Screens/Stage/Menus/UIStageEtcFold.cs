/*
 * Slides a drawer of menu buttons out and back when its handle is clicked. The click reaches
 * OnToggle by way of Button_Pop and the panel, which closes its other menus first; a touch that
 * ends while the drawer is open reaches it through MenuCloser and ReserveToggle. isOpend changes
 * as a slide begins, and isMoving refuses further toggles until it is done.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Tables.Unlock;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIStage.MenuParts;

namespace LanternMarch.UIStage;

/// <summary>The menu beside its handle at the right edge.</summary>
public sealed class UIStageEtcFold : Component
{
    const float Distance = 420, Menu = 108;

    bool isMoving;
    Row drawer;
    EyeArrow arrow;

    public bool isOpend { get; private set; }
    public Image arrowFlip { get; private set; }

    protected override void Build()
    {
        Noti waiting;
        arrow = Arrow(UnlockID.foldingBtns, Align.Bottom).TextAt(112, 20);
        MenuButton mail, rankings, rest;
        this.Size(Distance + Menu, 160).With(
            Part<Button>(b => b.Sink = 0).Also<Button, Image>(i => i.Sprite = Sprite("inner_panel")).Also<Button, ButtonSfx>()
                .LeadingTo(BTN_POPS.ETC_FOLD).Size(64, 56).At(Align.TopRight, -16, 12).With(
                    arrowFlip = Ornament("chevron").Mirrored().At(Align.Centre, -8),
                    waiting = Noti("foldingBtns").At(Align.TopLeft, 4, 4), arrow),
            // The drawer comes out from behind the main menu, below the counters.
            Area().Fill(0, 84, Menu, 0).Also<Rect, Mask>().With(
                drawer = SubMenu(ReserveToggle,
                    mail = MenuButton("mail", Say("Mail", "우편"), BTN_POPS.MAIL).Telling("mail"),
                    rankings = MenuButton("ranking", Say("Rankings", "순위"), BTN_POPS.RANKING),
                    rest = MenuButton("sleep", Say("Rest", "쉬기"), BTN_POPS.SLEEPMODE),
                    MenuButton("options", Say("Options", "설정"), BTN_POPS.OPTION)).At(Align.TopRight, -Distance)),
            Until(UnlockID.foldingBtns, waiting, mail, rankings, rest, arrow));
    }

    public void OnToggle()
    {
        // A click on the handle of an open drawer can arrive twice, from the button and from the
        // MenuCloser. The second must not open it again.
        if (isMoving) return;
        (isMoving, isOpend) = (true, !isOpend);
        if (isOpend)
        {
            drawer.Object.Find<MenuCloser>()!.Begin();
            arrow.Stop();
        }
        var seconds = isOpend ? 0.5f : 0.3f;
        // The drawer is built 420 beyond the right edge of its masked area, so a shift of -420
        // brings it to that edge and 0 hides it.
        drawer.Object.Rect.ShiftTo(new Vector2(isOpend ? -Distance : 0, 0), seconds).Ease(Ease.OutQuart).OnDone(() => isMoving = false);
        arrowFlip.Object.RotateTo(isOpend ? -180 : 0, seconds).Ease(Ease.OutQuart);
    }

    /// <summary>Closes the drawer if it is open.</summary>
    public void ReserveToggle()
    {
        // The closer stays active while the drawer is out of sight and reports touches then too.
        if (isOpend) OnToggle();
    }

    protected override void OnDisable()
    {
        // Finishes the movements instead of leaving them halfway: isMoving is cleared only when
        // the slide is done.
        Tweens.Kill(drawer.Object.Rect, complete: true);
        Tweens.Kill(arrowFlip.Object, complete: true);
    }
}
