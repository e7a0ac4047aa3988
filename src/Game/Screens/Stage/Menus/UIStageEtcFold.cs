using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Tables.Unlock;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIStage.MenuParts;

namespace LanternMarch.UIStage;

/// <summary>The menu that lies beyond the right edge but for its handle. The next touch after it came in sends it back.</summary>
public sealed class UIStageEtcFold : Component
{
    internal const float Way = 420;

    const float Handle = 48;

    bool isMoving, isTouched;

    public bool isOpend { get; private set; }
    public Image arrowFlip { get; private set; }

    protected override void Build()
    {
        Noti waiting;
        MenuButton mail, rankings, rest;
        // Closed to what lies behind it, or that shows through.
        this.Size(Handle + Way, 76).With(
            Part<Button>(b => b.Sink = 0).Also<Button, Image>(i => i.Sprite = Sprite("inner_panel")).Also<Button, ButtonSfx>()
                .LeadingTo(BTN_POPS.ETC_FOLD).Size(Handle + 16, 56).At(Align.TopLeft, 0, 4).With(
                    arrowFlip = Ornament("chevron").Mirrored().At(Align.Centre, -8),
                    waiting = Noti("foldingBtns").At(Align.TopLeft, 4, 4)),
            Panel().Size(Way + 16, 76).At(Align.TopLeft, Handle).With(
                Row(gap: 20, Align.Centre).Fill(0, 5, 16, 0).With(
                    mail = MenuButton("mail", Say("Mail", "우편"), BTN_POPS.MAIL).Telling("mail"),
                    rankings = MenuButton("ranking", Say("Rankings", "순위"), BTN_POPS.RANKING),
                    rest = MenuButton("sleep", Say("Rest", "쉬기"), BTN_POPS.SLEEPMODE),
                    MenuButton("options", Say("Options", "설정"), BTN_POPS.OPTION))),
            Until(UnlockID.foldingBtns, waiting, mail, rankings, rest));
    }

    public void OnToggle()
    {
        if (isMoving) return;
        (isMoving, isOpend) = (true, !isOpend);
        var seconds = isOpend ? 0.5f : 0.3f;
        Object.Rect.ShiftTo(new Vector2(isOpend ? -Way : 0, 0), seconds).Ease(Ease.OutQuart).OnDone(() => isMoving = false);
        arrowFlip.Object.RotateTo(isOpend ? -180 : 0, seconds).Ease(Ease.OutQuart);
    }

    /// <summary>Sends it back if it is there.</summary>
    public void ReserveToggle()
    {
        if (isOpend) OnToggle();
    }

    protected override void Update()
    {
        var isDown = Object.World.Input.IsDown;
        if (isTouched && !isDown) ReserveToggle();
        isTouched = isDown;
    }

    protected override void OnDisable()
    {
        Tweens.Kill(Object.Rect, complete: true);
        Tweens.Kill(arrowFlip.Object, complete: true);
    }
}
