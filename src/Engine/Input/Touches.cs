using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A touch as widgets hear of it. Places are in the world.</summary>
public readonly record struct Touch(Vector2 Place, Vector2 Start, Vector2 Moved)
{
    public Vector2 Way => Place - Start;
}

// What a component may hear of touches. A touch goes to the topmost widget that takes it; from there up, the first object
// with a component that hears this kind gets it, and all of its components that do.

public interface IHearPress { void OnPress(Touch touch); }

/// <summary>Wherever the pressed touch ends, even off the object.</summary>
public interface IHearRelease { void OnRelease(Touch touch); }

/// <summary>Pressed and released on the same object.</summary>
public interface IHearClick { void OnClick(Touch touch); }

/// <summary>The touch moved beyond a click. If the object isn't the pressed one, that one is released without a click.</summary>
public interface IHearDrag
{
    /// <summary>The touch went down on it, or on something within it: a drag may follow.</summary>
    void OnGrab(Touch touch) { }

    /// <summary>Whether it follows a drag that goes this way. If not, the next one above it is asked.</summary>
    bool TakesDrag(Vector2 way) => true;
    void OnDragStart(Touch touch) { }
    void OnDrag(Touch touch);
    void OnDragEnd(Touch touch) { }
}

/// <summary>The wheel over the object; a notch away from the player is 1.</summary>
public interface IHearWheel
{
    /// <summary>If not, the next one above it gets the wheel.</summary>
    bool TakesWheel { get; }
    void OnWheel(float notches);
}

/// <summary>The mouse comes over the object or leaves it.</summary>
public interface IHearHover { void OnHover(bool isOver); }
