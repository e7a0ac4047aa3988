using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class Input
{
    /// <summary>Reaction time: whoever presses again sooner than this hasn't seen yet what the first press changed.</summary>
    const double SecondsToLook = 0.4;

    SceneObject? lastPressed;
    Vector2 lastPlace;
    double lastReleased;

    /// <summary>
    /// A quick second press is still meant for what the first one hit. If something else lies there by now, as the first one
    /// closed a window or opened one, the second does nothing.
    /// </summary>
    bool ComesTooSoonFor(SceneObject? thing) =>
        lastPressed != null && world.Clock.RealNow - lastReleased < SecondsToLook
        && Vector2.Distance(start, lastPlace) <= DragThreshold && Target(thing) != lastPressed;

    void Remember() => (lastPressed, lastPlace, lastReleased) = (pressed, start, world.Clock.RealNow);

    /// <summary>What a touch on this presses. An object that hears only of clicks or releases counts, too.</summary>
    static SceneObject? Target(SceneObject? thing) =>
        Hearer<IHearPress>(thing) ?? Hearer<IHearClick>(thing) ?? Hearer<IHearRelease>(thing);
}
