namespace LanternMarch.GM;

/// <summary>Drives a scene from its first frame. A mode ends by changing the scene.</summary>
public abstract class GameMode : Component, ILoggable
{
    public virtual string LogPrefix() => Dbg.Prefix("GM", GetType().Name);

    /// <summary>
    /// Called when the player ends the game, or logs out, while this mode runs. From then on, it doesn't go on to the next scene any more.
    /// </summary>
    public virtual void Finish() => Object.SetActive(false);
}
