namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    // The pace that holds here: its own, or that of its parent.
    Pace? pace;
    bool hasOwnPace;

    /// <summary>How fast time passes here and below; null for the pace that holds above, or else the game's own.</summary>
    public Pace? Pace
    {
        get => hasOwnPace ? pace : null;
        set
        {
            hasOwnPace = value != null;
            Follow(value ?? Parent?.pace);
        }
    }

    /// <summary>Seconds of this frame, as they pass here.</summary>
    public float Delta => World.Clock.Delta * Speed;

    internal float Speed => pace == null ? 1 : pace.Speed;

    void Follow(Pace? wanted)
    {
        if (wanted == pace) return;
        pace = wanted;
        foreach (var child in children)
            if (!child.hasOwnPace) child.Follow(wanted);
    }
}
