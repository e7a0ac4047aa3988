using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// What the player does. The host reports it, places in pixels of the window from its upper left corner; widgets hear of it
/// inside the call.
/// </summary>
public sealed partial class Input
{
    readonly World world;
    readonly TouchFinder finder = new();
    Vector2 pointer, start;
    SceneObject? touched, pressed, clicked, dragged;
    bool isDown, wasPressed;

    internal Input(World world)
    {
        this.world = world;
        world.Each(Phase.Layout, () =>
        {
            wasPressed = false;
            Hover();
        });
    }

    /// <summary>How far a touch may stray and still click, in pixels of the window: five for each 100 dots per inch.</summary>
    public float DragThreshold { get; set; } = 5;

    public bool IsDown => isDown;

    /// <summary>
    /// The same for code that asks once a frame: true also for a tap that began and ended since the last frame, as on a touchpad.
    /// </summary>
    public bool IsTouched => isDown || wasPressed;

    /// <summary>The back key, where no text is being typed.</summary>
    public event Action? Back;

    public void Move(Vector2 place)
    {
        world.Use();
        var moved = new Touch(ToWorld(place), ToWorld(start), ToWorld(place) - ToWorld(pointer));
        (pointer, isOverWindow) = (place, true);
        if (isDown && dragged == null && Vector2.Distance(place, start) > DragThreshold) StartDrag(moved);
        Tell<IHearDrag>(dragged, moved, static (c, t) => c.OnDrag(t));
    }

    public void Press(Vector2 place)
    {
        Cancel();
        Move(place);
        (isDown, wasPressed, start) = (true, true, place);
        touched = finder.Find(ToWorld(place));
        if (ComesTooSoonFor(touched)) touched = null;
        pressed = Target(touched);
        clicked = Hearer<IHearClick>(touched);
        Focus(touched?.FindUp<IHearText>() is { } field and not Control { CanUse: false } ? field : null);
        for (var at = touched; at != null; at = at.Parent) Tell<IHearDrag>(at, Here, static (c, t) => c.OnGrab(t));
        Tell<IHearPress>(pressed, Here, static (c, t) => c.OnPress(t));
    }

    public void Release(Vector2 place)
    {
        Move(place);
        var click = clicked;
        if (pressed != null) Remember();
        Cancel();
        if (click.Alive() && Hearer<IHearClick>(finder.Find(ToWorld(place))) == click)
            Tell<IHearClick>(click, Here, static (c, t) => c.OnClick(t));
        Hover();
    }

    /// <summary>Ends a touch without a click, as when the window loses it.</summary>
    public void Cancel()
    {
        world.Use();
        isDown = false;
        LetGo();
        var drag = dragged;
        touched = dragged = null;
        Tell<IHearDrag>(drag, Here, static (c, t) => c.OnDragEnd(t));
    }

    /// <summary>Ends a touch on this object or below it: a list is about to show another item there.</summary>
    internal void LetGoOf(SceneObject thing)
    {
        if ((dragged ?? clicked ?? pressed)?.IsUnder(thing) == true) Cancel();
    }

    public void Wheel(float notches)
    {
        world.Use();
        var hit = Hearer<IHearWheel>(finder.Find(ToWorld(pointer)), static c => c.TakesWheel);
        Tell<IHearWheel>(hit, new Touch(new Vector2(notches), default, default), static (c, t) => c.OnWheel(t.Place.X));
    }

    /// <summary>The back key, Escape on a keyboard: leaves the text field that has the focus, or else raises <see cref="Back"/>.</summary>
    public void PressBack()
    {
        world.Use();
        if (focused != null) Focus(null);
        else if (Back != null) Guard.Run(Back);
    }

    Touch Here => new(ToWorld(pointer), ToWorld(start), Vector2.Zero);

    void StartDrag(Touch touch)
    {
        dragged = Hearer<IHearDrag>(touched, c => c.TakesDrag(touch.Way));
        if (dragged == null) return;
        if (dragged != pressed) LetGo();
        Tell<IHearDrag>(dragged, touch, static (c, t) => c.OnDragStart(t));
    }

    void LetGo()
    {
        var held = pressed;
        pressed = clicked = null;
        Tell<IHearRelease>(held, Here, static (c, t) => c.OnRelease(t));
    }

    static Vector2 ToWorld(Vector2 place) => PixelGrid.Current.ToWorld(place);

    static SceneObject? Hearer<T>(SceneObject? hit, Predicate<T>? takes = null) where T : class
    {
        for (; hit != null; hit = hit.Parent)
            if (hit.Find<T>() is { } hearer && takes?.Invoke(hearer) != false) return hit;
        return null;
    }

    static void Tell<T>(SceneObject? target, Touch touch, Action<T, Touch> tell) where T : class
    {
        if (!target.Alive()) return;
        foreach (var hearer in target.FindAll<T>().ToArray())
            if (hearer is Component { IsActive: true } c)
                try { tell(hearer, touch); } catch (Exception e) { Journal.Failed(e, c.Object); }
    }
}
