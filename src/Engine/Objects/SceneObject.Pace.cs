namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    Pace? ownPace, pace;

    /// <summary>How fast time passes here and below; null for the pace that holds above, or else the game's own.</summary>
    public Pace? Pace
    {
        get => ownPace;
        set
        {
            ownPace = value;
            FollowPace();
        }
    }

    /// <summary>Seconds of this frame, as they pass here.</summary>
    public float Delta => pace == null ? World.Clock.Delta : World.Clock.Delta * pace.Speed;

    void FollowPace()
    {
        var wanted = ownPace ?? Parent?.pace;
        if (wanted == pace) return;
        pace = wanted;
        foreach (var child in children) child.FollowPace();
    }
}
