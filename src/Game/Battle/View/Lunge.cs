using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>
/// Carries a figure to whom it strikes by hand, and back. By the rules a blow reaches farther than any arm, and nobody leaves his place for
/// it: without this, all would beat the air.
/// </summary>
sealed class Lunge : Component
{
    /// <summary>Stands in the names of all events at which somebody is struck.</summary>
    const string Blow = "_hit_";

    /// <summary>In units and seconds of the battle. He is there a moment before the first blow, and stays a moment after the last.</summary>
    const float Speed = 16, WayBack = 6, Before = 0.14f, After = 0.12f, Farthest = 2.4f;

    AnimationData? played;
    float from, until;
    bool hasStruck;

    internal Actor Actor { get; set; }
    internal SkeletonAnimation Figure { get; set; }

    /// <summary>How far his weapon comes from where he stands.</summary>
    internal float Arm { get; set; }

    /// <summary>Where he stands between his blows. Up to the first there is room; stepping back would hide those behind.</summary>
    float Rest => hasStruck && StageEntity.IsDuel ? -FightLook.StandBack : 0;

    protected override void OnEnable() => (hasStruck, Object.LocalPosition) = (false, Vector3.Zero);

    protected override void Update()
    {
        if (Figure.State is not { } state) return;
        if (state.Animation != played) Read(played = state.Animation);
        var isStriking = state.Time >= from && state.Time <= until;
        hasStruck |= isStriking;
        var (way, wanted) = (Object.LocalPosition.X, isStriking ? FindWay() : Rest);
        if (wanted == way) return;
        way = wanted > way ? Math.Min(wanted, way + Speed * GTimer.deltaTime) : Math.Max(wanted, way - WayBack * GTimer.deltaTime);
        Object.LocalPosition = new Vector3(way, 0, 0);
    }

    void Read(AnimationData? animation)
    {
        (from, until) = (float.MaxValue, 0);
        foreach (var moment in animation?.Events ?? [])
            if (moment.Name.Contains(Blow, StringComparison.Ordinal)) (from, until) = (Math.Min(from, moment.Time - Before), moment.Time + After);
    }

    /// <summary>To where the other is seen now: he may be on his way as well.</summary>
    float FindWay()
    {
        if (Actor.ai.target is not { } target) return Object.LocalPosition.X;
        var scale = Actor.Object.LocalScale.X;
        var distance = MathF.Abs(target.step.Position.X - Actor.view.Position.X) / scale;
        return Math.Clamp(distance - Arm, 0, Farthest / scale);
    }
}
