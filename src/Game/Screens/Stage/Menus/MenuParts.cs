using LanternMarch.Tables;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>What the stage's menus are built of, for its view.</summary>
static class MenuParts
{
    public static MenuButton MenuButton(string icon, string name, BTN_POPS kind) =>
        Part<MenuButton>(b => b.Look(icon, name)).LeadingTo(kind);

    public static T LeadingTo<T>(this T button, BTN_POPS kind) where T : Button
    {
        button.Object.GetAdd<Button_Pop>().Btn_ID = kind;
        return button;
    }

    /// <summary>A menu that opens to the left of its button. It isn't transparent, since speech bubbles may lie behind it.</summary>
    public static Row SubMenu(Action leave, params ReadOnlySpan<MenuButton> entries) =>
        Row(gap: 4).Padding(8, 8, 8, 4).Also<Row, Image>(i => i.Sprite = Sprite("inner_panel"))
            .Also<Row, MenuCloser>(m => m.Leave = leave).With(entries);

    /// <summary>An arrow that points at what has just been unlocked, from this side of it, and says what it is for.</summary>
    public static EyeArrow Arrow(Unlock.UnlockID unlock, Align side = Align.Left)
    {
        var arrow = Part<EyeArrow>().Telling(UnlockHints.About(unlock), side);
        return side == Align.Bottom ? arrow.At(side, 0, -48) : arrow.At(side, -48);
    }

    /// <summary>Hides parts of the screen until they are unlocked.</summary>
    public static UIUnlock Until(Unlock.UnlockID unlock, params Component[] parts) =>
        Part<UIUnlock>(u => (u.unlockID, u.locks) = (unlock, [.. parts.Select(part => part.Object)]));
}
