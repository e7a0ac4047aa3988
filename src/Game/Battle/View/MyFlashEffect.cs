namespace LanternMarch.Battle;

/// <summary>Lights a figure up when it is hit.</summary>
public sealed class MyFlashEffect : Component
{
    Colour baseColor = Colour.White.WithAlpha(0);
    float left;

    internal SkeletonAnimation Figure { get; set; }

    /// <summary>For so long, by the real clock: a blow is seen as long at any speed of the battle.</summary>
    public float interval { get; set; } = FightLook.FlashSeconds;
    public Colour flashColor { get; set; } = FightLook.FoeFlash;

    /// <summary>How it looks unhurt.</summary>
    public void SetBaseColor(Colour col, float alpha)
    {
        baseColor = col.WithAlpha(alpha);
        FlashOff();
    }

    public void Flash()
    {
        if (!IsActive) return;
        left = interval;
        Figure.Look = Figure.Look with { Fill = flashColor };
    }

    public void FlashOff()
    {
        left = 0;
        Figure.Look = Figure.Look with { Fill = baseColor };
    }

    protected override void Update()
    {
        if (left > 0 && (left -= Time.RealDelta) <= 0) FlashOff();
    }
}
