namespace LanternMarch.UI;

/// <summary>
/// The backdrop of a popup: keeps touches from all that lies behind, makes it dark, and closes the popup on a click, as its options say.
/// The canvas opens it, and it closes with the popup.
/// </summary>
public sealed class Blind : UIObject
{
    Param? _param;
    Image imageBlind;
    Opacity opacity;
    Button buttonClose;

    /// <summary>The popup it belongs to while it is open.</summary>
    public UIObject? linkedObject { get; private set; }

    public sealed class Param : AParam<Blind>
    {
        public UIObject? link { get; init; }
        public bool closeOnClick { get; init; }
        public bool blind { get; init; }
    }

    public static Param Set(UIObject linkTarget) =>
        Set(linkTarget, linkTarget.uiOpt.IsVal(UIOpt.CloseEx), linkTarget.uiOpt.IsVal(UIOpt.Blind));

    public static Param Set(UIObject? linkTarget, bool closeOnClick, bool blind) =>
        new() { link = linkTarget, closeOnClick = closeOnClick, blind = blind };

    protected override void Build()
    {
        imageBlind = Object.Add<Image>(i => i.Colour = Theme.Veil);
        opacity = Object.Add<Opacity>();
        buttonClose = Object.Add<Button>().Still();
        buttonClose.Clicked += OnClick;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _param = (Param)param!;
        buttonClose.Interactable = _param.closeOnClick;
        linkedObject = _param.link;
        linkedObject?.AddLink(this);
        SetAlpha(_param.blind ? 1 : 0);
        // The veil fades in with the first popup. For a second one it is there at once, or the first popup would light up for a moment.
        if (!uiCanvas!.IsOpened(UIID.Blind)) imageBlind.FadeTo(Theme.Veil.A, 0.15f).From(0);
        else imageBlind.SetAlpha(Theme.Veil.A);
    }

    public override void OnClose()
    {
        SetDepth(0);
        linkedObject?.RemoveLink(this);
        (linkedObject, _param) = (null, null);
        base.OnClose();
    }

    public void OnClick()
    {
        if (_param is not { closeOnClick: true }) return;
        linkedObject?.Close();
        ButtonSfx.PlaySound(ButtonSfx.Kind.Close);
    }

    /// <summary>A factor on the veil's own opacity: also at 1, some of the field shows through.</summary>
    public void SetAlpha(float alpha) => opacity.Value = alpha;
    public void SetColor(Colour colour) => imageBlind.Colour = colour;
    public void SetDepth(float z) => Object.SetLZ(z);
}
