namespace LanternMarch.Engine;

/// <summary>The parts of a frame, in their order.</summary>
public enum Phase
{
    Contacts,
    Updates,
    Tweens,
    Timelines,
    Skeletons,
    Waits,
    LateUpdates,
    Layout,
    EndOfFrame,
    Count,
}
