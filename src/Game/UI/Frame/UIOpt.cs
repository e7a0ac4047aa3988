namespace LanternMarch;

/// <summary>How a screen behaves among the others on its canvas.</summary>
[Flags]
public enum UIOpt
{
    None = 0,

    /// <summary>Hides all screens that show, and brings them back when it closes.</summary>
    HideBack = 0x1,

    /// <summary>Stays in sight behind a screen that hides the others, and may stay open when all are closed.</summary>
    Const = 0x2,

    /// <summary>A dark backdrop lies behind it.</summary>
    Blind = 0x10,

    /// <summary>A click beside it closes it.</summary>
    CloseEx = 0x20,

    /// <summary>Pops in as it opens.</summary>
    PopAni = 0x80,

    /// <summary>Keeps its own sorting layer instead of taking the next one.</summary>
    FixedLayer = 0x1000,

    BlindClose = Blind | CloseEx,
    Popup = BlindClose | PopAni,
    PopupSolo = HideBack | BlindClose,
    View = HideBack | CloseEx,
}

public static class UIOptEx
{
    /// <summary>Whether they have at least one option in common.</summary>
    public static bool HasVal(this UIOpt opt, UIOpt val) => (opt & val) != 0;

    /// <summary>Whether it has all options of the value.</summary>
    public static bool IsVal(this UIOpt opt, UIOpt val) => (opt & val) == val;
}
