namespace LanternMarch;

/// <summary>Keeps a part of the interface over something in the world, wherever that or the camera goes.</summary>
public sealed class UGUI_FollowTarget : Component
{
    /// <summary>While it is missing or gone, the part stays where it is.</summary>
    public SceneObject? Target { get; set; }

    protected override void OnEnable() => StartRoutine(Follow());

    IEnumerator<Wait> Follow()
    {
        while (true)
        {
            // Before the end of the frame, the canvas isn't yet where the camera went.
            yield return Wait.EndOfFrame;
            if (Target.Alive()) Object.Position = Target.Position with { Z = Object.Position.Z };
        }
    }
}
