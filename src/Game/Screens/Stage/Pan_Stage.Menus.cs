using System.Numerics;

namespace LanternMarch.UIStage;

// The menus of the screen, and how all its parts slide out.
public sealed partial class Pan_Stage
{
    readonly Dictionary<BTN_POPS, Button_Pop> _btns = new(Constant.CAPACITY.UI_STAGE_BUTTON_COUNT);

    Sequence? hideSeq;

    void FindButtons()
    {
        foreach (var button in Object.FindAllDown<Button_Pop>(inactiveToo: true))
        {
            _btns.Add(button.Btn_ID, button);
            button.SetPanel(this);
        }
    }

    public void ClickBattleContents() => Toggle(_pop_battleContents, _pop_subContents, BTN_POPS.SUB_CONTENTS);
    public void ClickSubContents() => Toggle(_pop_subContents, _pop_battleContents, BTN_POPS.BATTLE_CONTENTS);

    public void OnClick(BTN_POPS kind)
    {
        if (kind != BTN_POPS.ETC_FOLD) return;
        // The drawer would cover the open menus.
        CloseMenus();
        fold.OnToggle();
    }

    void Toggle(Row menu, Row other, BTN_POPS othersOpener)
    {
        menu.Object.SetActive(!menu.IsActive);
        other.Object.SetActive(false);
        _btns[othersOpener].IsClicked = false;
    }

    void CloseMenus()
    {
        _pop_subContents.Object.SetActive(false);
        _pop_battleContents.Object.SetActive(false);
        _btns[BTN_POPS.SUB_CONTENTS].IsClicked = _btns[BTN_POPS.BATTLE_CONTENTS].IsClicked = false;
    }

    /// <summary>The menus are closed, so that no button looks pressed when the screen comes back.</summary>
    public override void OnHide()
    {
        base.OnHide();
        CloseMenus();
    }

    /// <summary>Slides all parts out. None comes back: the next opening makes the screen anew.</summary>
    public void HideUI()
    {
        fold.ReserveToggle();
        samsaraBooking.Object.SetActive(false);
        hideSeq = this.Sequence();
        SlideOut(hideTargetTop, 0, 300);
        SlideOut(hideTargetBottom, 0, -300);
        SlideOut(hideTargetLeft, -300, 0);
        SlideOut(hideTargetRight, 300, 0);
        SlideOut(guideQuestBanner, 500, 0);

        void SlideOut(Component part, float x, float y) =>
            hideSeq.Insert(0, part.Object.Rect.ShiftTo(new Vector2(x, y), 1).Ease(Ease.InSine));
    }
}
