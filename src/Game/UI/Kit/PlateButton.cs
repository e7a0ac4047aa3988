namespace LanternMarch.UI;

public enum ButtonKind { Primary, Secondary, Price }

/// <summary>A button on a plate. Its kind decides the colours of plate and text.</summary>
public abstract class PlateButton : Button
{
    Image face;
    ButtonKind kind;
    bool looksOff;

    public ButtonKind Kind { get => kind; set { kind = value; StateChanged(); } }

    /// <summary>Looks disabled but can be pressed: it then says why it can't be done now.</summary>
    public bool LooksOff { get => looksOff; set { looksOff = value; StateChanged(); } }

    protected override void Build()
    {
        face = Object.Add<Image>();
        Object.Add<ButtonSfx>();
        Colours = new ControlColours { Disabled = Colour.White };
    }

    protected override void StateChanged()
    {
        base.StateChanged();
        var isOff = looksOff || State == ControlState.Disabled;
        (face.Sprite, var ink) = kind switch
        {
            _ when isOff => (Kit.Sprite("btn_disabled"), Theme.OnDisabled),
            ButtonKind.Primary => (Kit.Sprite("btn_primary"), Theme.OnEmber),
            ButtonKind.Price => (Kit.Sprite("btn_price"), Theme.OnPaper),
            _ => (Kit.Sprite("btn_secondary"), Theme.Paper),
        };
        Show(ink, isOff);
    }

    /// <summary>Colours what stands on the plate.</summary>
    protected abstract void Show(Colour ink, bool isOff);
}
