namespace LanternMarch.Battle;

/// <summary>Lets a fallen foe fade at the end of his fall, before somebody stands in him.</summary>
sealed class FallenFade : Component
{
    internal SkeletonAnimation Figure { get; set; }

    protected override void Update()
    {
        if (Figure.State is not { Animation: { } falling } state) return;
        Figure.Colour = Colour.White.WithAlpha(Math.Clamp((falling.Length - state.Time) / FightLook.FadeSeconds, 0, 1));
    }
}
