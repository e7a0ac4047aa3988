namespace LanternMarch.Engine;

public enum ControlState { Normal, Hovered, Pressed, Chosen, Disabled }

/// <summary>Something that the player works: it shows its state by colour and can be switched off.</summary>
public abstract class Control : Component, IHearPress, IHearRelease, IHearHover
{
    static readonly ControlColours plain = new();

    bool interactable = true;
    bool isPressed, isHovered, isChosen;
    Routine? fading;
    Widget? face;
    ControlColours colours = plain;

    /// <summary>What shows the state; the object's own picture if none is named.</summary>
    public Widget? Face { get => face; set { face = value; Refresh(atOnce: true); } }
    public ControlColours Colours { get => colours; set { colours = value; Refresh(atOnce: true); } }
    public ControlState State { get; private set; }

    public bool Interactable { get => interactable; set { interactable = value; Refresh(); } }

    /// <summary>Marks the one among several that is in use, such as a tab.</summary>
    public bool IsChosen
    {
        get => isChosen;
        set
        {
            if (isChosen == value) return;
            isChosen = value;
            StateChanged();
            Refresh();
        }
    }

    /// <summary>Neither switched off itself nor locked by a group above.</summary>
    public bool CanUse
    {
        get
        {
            if (!interactable || !IsActive) return false;
            for (var o = Object; o != null; o = o.Parent)
                if (o.Find<CanvasGroup>() is { Interactable: false }) return false;
            return true;
        }
    }

    protected internal override void OnEnable()
    {
        (isPressed, isHovered) = (false, Object.World.Input.IsOver(Object));
        Refresh(atOnce: true);
    }

    /// <summary>Called when <see cref="State"/> or <see cref="IsChosen"/> has changed: the place to change its look.</summary>
    protected virtual void StateChanged() { }

    public virtual void OnPress(Touch touch) => Refresh(ref isPressed, true);
    public virtual void OnRelease(Touch touch) => Refresh(ref isPressed, false);
    public virtual void OnHover(bool isOver) => Refresh(ref isHovered, isOver);

    void Refresh(ref bool mark, bool value)
    {
        mark = value;
        Refresh();
    }

    internal void Refresh(bool atOnce = false)
    {
        if (!IsActive) return;
        var state = !CanUse ? ControlState.Disabled
            : isPressed ? ControlState.Pressed
            : isHovered ? ControlState.Hovered
            : isChosen ? ControlState.Chosen
            : ControlState.Normal;
        if (state == State && !atOnce) return;
        State = state;
        StateChanged();
        fading?.Stop();
        face ??= Object.Find<Widget>();
        if (face == null) return;
        if (atOnce || Colours.FadeSeconds <= 0) face.Tint = Colours.Of(state);
        else fading = StartRoutine(Fade(face, face.Tint, Colours.Of(state)));
    }

    IEnumerator<Wait> Fade(Widget face, Colour from, Colour to)
    {
        for (var t = 0f; t < 1;)
        {
            yield return Wait.NextFrame;
            t = Math.Min(1, t + Time.RealDelta / Colours.FadeSeconds);
            face.Tint = Colour.Lerp(from, to, t);
        }
    }
}
