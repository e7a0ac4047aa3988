using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>
/// How the fallen look. Foes fade at the end of their fall, before somebody stands in them. Hunters lie there until the stage is over: dark,
/// and behind all who stand, so that the player sees who still fights. A boss falls before all others.
/// </summary>
sealed class FallenLook : Component
{
    internal Actor Actor { get; set; }
    internal SkeletonAnimation Figure { get; set; }

    bool Stays => Actor.battle.actorType == ACTOR_TYPE.HUNTER;
    Colour Dark => StageEntity.IsDuel ? FightLook.FallenInDuel : FightLook.Fallen;

    protected override void OnEnable()
    {
        if (Stays) Actor.ZSorting(FightLook.BehindAll);
        if (Actor.isBoss) Actor.ZSorting(-FightLook.BehindAll);
        if (StageEntity.IsDuel) Actor.shine?.SetAlpha(0);
    }

    protected override void OnDisable() => (Figure.Colour, Object.LocalPosition) = (Colour.White, Vector3.Zero);

    protected override void Update()
    {
        if (Figure.State is not { Animation: { } falling } state) return;
        var left = Math.Clamp((falling.Length - state.Time) / FightLook.FadeSeconds, 0, 1);
        if (Actor.Row.location == LOCATION.SKY) Plunge(state.Time);
        if (Actor.isBoss) return;
        Figure.Colour = Stays ? Colour.Lerp(Dark, Colour.White, left) : Colour.White.WithAlpha(left);
    }

    /// <summary>Down to his shadow.</summary>
    void Plunge(float seconds) => Object.LocalPosition = Object.LocalPosition with
    {
        Y = Actor.ground.LocalPosition.Y * Ease.InQuad(Math.Min(1, seconds / FightLook.PlungeSeconds)),
    };
}
