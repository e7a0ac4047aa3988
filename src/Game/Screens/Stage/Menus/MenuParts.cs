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

    /// <summary>Opens to the left of its button, over the sky. What somebody says there must not show through.</summary>
    public static Row SubMenu(Action leave, params ReadOnlySpan<MenuButton> entries) =>
        Row(gap: 4).Padding(8, 8, 8, 4).Also<Row, Image>(i => i.Sprite = Sprite("inner_panel"))
            .Also<Row, PassingMenu>(m => m.Leave = leave).With(entries);

    /// <summary>Points at what has just opened, from this side of it, and says what it is for.</summary>
    public static EyeArrow Arrow(Unlock.UnlockID unlock, Align side = Align.Left)
    {
        var arrow = Part<EyeArrow>().Telling(FirstWords.About(unlock), side);
        return side == Align.Bottom ? arrow.At(side, 0, -48) : arrow.At(side, -48);
    }

    /// <summary>Lets parts of the screen be missing until their time has come.</summary>
    public static UIUnlock Until(Unlock.UnlockID unlock, params Component[] parts) =>
        Part<UIUnlock>(u => (u.unlockID, u.locks) = (unlock, [.. parts.Select(part => part.Object)]));
}
