namespace LanternMarch;

/// <summary>Common waits. They are plain values, so there is nothing to keep.</summary>
public static class YieldCache
{
    public static Wait WaitForEndOfFrame => Wait.EndOfFrame;

    /// <summary>The world has no steps between its frames.</summary>
    public static Wait WaitForFixedUpdate => Wait.NextFrame;

    public static Wait WaitForSeconds(float seconds) => Wait.Seconds(seconds);
}
