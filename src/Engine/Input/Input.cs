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
    SceneObject? pressed, clicked, dragged, hovered;
    bool isDown, isDragging;

    internal Input(World world) => this.world = world;

    /// <summary>How far a touch may stray and still click, in pixels of the window: five for each 100 dots per inch.</summary>
    public float DragThreshold { get; set; } = 5;

    public Vector2 Pointer => pointer;
    public bool IsDown => isDown;

    /// <summary>The back key, where no text is being typed.</summary>
    public event Action? Back;

    public void Move(Vector2 place)
    {
        world.Use();
        var moved = new Touch(ToWorld(place), ToWorld(start), ToWorld(place) - ToWorld(pointer));
        pointer = place;
        if (!isDown) Hover();
        if (isDown && !isDragging && dragged != null && Vector2.Distance(place, start) > DragThreshold) StartDrag(moved);
        if (isDragging) Tell<IHearDrag>(dragged, moved, static (c, t) => c.OnDrag(t));
    }

    public void Press(Vector2 place)
    {
        if (isDown) Release(pointer);
        Move(place);
        (isDown, isDragging, start) = (true, false, place);
        var hit = finder.Find(ToWorld(place));
        pressed = Hearer<IHearPress>(hit);
        clicked = Hearer<IHearClick>(hit);
        dragged = Hearer<IHearDrag>(hit);
        Focus(hit?.FindUp<IHearText>() is { } field and not Control { CanUse: false } ? field : null);
        Tell<IHearDrag>(dragged, Here, static (c, t) => c.OnGrab(t));
        Tell<IHearPress>(pressed, Here, static (c, t) => c.OnPress(t));
        // Whoever hears only of clicks or releases counts as pressed all the same.
        pressed ??= clicked ?? Hearer<IHearRelease>(hit);
    }

    public void Release(Vector2 place)
    {
        Move(place);
        if (!isDown) return;
        isDown = false;
        var (click, drag) = (clicked, isDragging ? dragged : null);
        isDragging = false;
        LetGo();
        var isStillOver = click.Alive() && Hearer<IHearClick>(finder.Find(ToWorld(place))) == click;
        if (isStillOver) Tell<IHearClick>(click, Here, static (c, t) => c.OnClick(t));
        Tell<IHearDrag>(drag, Here, static (c, t) => c.OnDragEnd(t));
        dragged = null;
        Hover();
    }

    public void Wheel(float notches)
    {
        world.Use();
        var hit = Hearer<IHearWheel>(finder.Find(ToWorld(pointer)));
        Tell<IHearWheel>(hit, new Touch(new Vector2(notches), default, default), static (c, t) => c.OnWheel(t.Place.X));
    }

    /// <summary>The back key of a phone; Escape on a desk.</summary>
    public void PressBack()
    {
        world.Use();
        if (typist != null) Focus(null);
        else if (Back != null) Guard.Run(Back);
    }

    Touch Here => new(ToWorld(pointer), ToWorld(start), Vector2.Zero);

    void StartDrag(Touch touch)
    {
        isDragging = true;
        if (dragged != pressed) LetGo();
        Tell<IHearDrag>(dragged, touch, static (c, t) => c.OnDragStart(t));
    }

    void LetGo()
    {
        var held = pressed;
        pressed = clicked = null;
        Tell<IHearRelease>(held, Here, static (c, t) => c.OnRelease(t));
    }

    void Hover()
    {
        var over = Hearer<IHearHover>(finder.Find(ToWorld(pointer)));
        if (over == hovered) return;
        var left = hovered;
        hovered = over;
        Tell<IHearHover>(left, default, static (c, _) => c.OnHover(false));
        Tell<IHearHover>(over, default, static (c, _) => c.OnHover(true));
    }

    static Vector2 ToWorld(Vector2 place) => PixelGrid.Current.ToWorld(place);

    static SceneObject? Hearer<T>(SceneObject? hit) where T : class
    {
        for (; hit != null; hit = hit.Parent)
            if (hit.Find<T>() != null) return hit;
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
