using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>A button of the stage's menus: a picture above its name or, until it is unlocked, above what unlocks it.</summary>
public sealed class MenuButton : Button
{
    Label name;
    UI.Noti? dot;
    Image? chevron;
    EyeArrow? arrow;

    public Image Icon { get; private set; }
    public Button_Pop Pop { get; private set; }

    protected override void Build()
    {
        Object.Add<TouchArea>();
        Object.Add<ButtonSfx>();
        Pop = Object.Add<Button_Pop>();
        this.Size(80, 66).With(
            Icon = Picture(null, 40).At(Align.Top, 0, 3),
            name = Label("", Theme.Small.In(Theme.Paper)).At(Align.Top, 0, 44));
        (Face, Colours) = (Icon, new ControlColours { Disabled = Colour.White.WithAlpha(0.45f) });
    }

    internal void Look(string icon, string name) => (Icon.Sprite, this.name.Text) = (Sprite($"icon_{icon}"), name);

    /// <summary>
    /// Locks the button until something is reached. Meanwhile it shows what that is, and says so when it is pressed. Afterwards an arrow
    /// points at it from this side.
    /// </summary>
    public MenuButton From(Unlock.UnlockID unlock, Align side = Align.Left)
    {
        var lockedLook = Part<Button>(b => b.Clicked += () => ShortMsg.ShowLocked(unlock)).Also<Button, TouchArea>().Fill().With(
            Kit.Icon("lock", 22).At(Align.Top, 16, 22),
            Label("", Theme.Small.In(Theme.Mist)).At(Align.Top, 0, 44));
        return this.With(lockedLook, arrow = MenuParts.Arrow(unlock, side)).Also<MenuButton, UIUnlock>(u =>
            (u.unlockID, u.cover) = (unlock, lockedLook.Object));
    }

    /// <summary>Says in whose menu it is, so that the arrow at that button leads to it while the menu is closed.</summary>
    internal MenuButton Behind(MenuButton opener)
    {
        arrow!.Before = opener.arrow;
        return this;
    }

    /// <summary>
    /// Adds a red dot, which shows while something waits there. It sits so low that its glow doesn't touch the name above.
    /// </summary>
    public MenuButton Telling(string noti) => this.With(dot = Noti(noti).At(Align.Top, 22, 10));

    /// <summary>Marks it as one that opens a menu to its left.</summary>
    internal MenuButton AsOpener()
    {
        var pressedIn = Ornament("hud_panel").Fill(3, 0, 3, 2).Hidden();
        Pop._sp_target = pressedIn.Object;
        this.With(pressedIn, chevron = Ornament("chevron").Mirrored().Size(14, 14).At(Align.Top, -31, 16));
        pressedIn.Object.SiblingIndex = 0;
        return this;
    }

    protected override void StateChanged()
    {
        base.StateChanged();
        Icon.IsGrey = State == ControlState.Disabled;
        name.Object.SetActive(State != ControlState.Disabled);
        dot?.Object.SetActive(State != ControlState.Disabled);
        chevron?.Object.SetActive(State != ControlState.Disabled);
    }
}
