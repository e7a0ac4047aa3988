namespace LanternMarch.Battle;

/// <summary>What a blow does to a figure: it lights up, and gives way for a moment.</summary>
public sealed class MyFlashEffect : Component
{
    Colour baseColor = Colour.White.WithAlpha(0);
    float sinceHit = FightLook.JoltSeconds;

    internal SkeletonAnimation Figure { get; set; }
    internal float Jolt { get; set; } = FightLook.FoeJolt;

    /// <summary>Seconds of a flash, by the real clock: it is seen as long at any speed of the battle.</summary>
    public float interval { get; set; } = FightLook.FlashSeconds;
    public Colour flashColor { get; set; } = FightLook.FoeFlash;

    /// <summary>Its tint between flashes.</summary>
    public void SetBaseColor(Colour col, float alpha)
    {
        baseColor = col.WithAlpha(alpha);
        FlashOff();
    }

    public void Flash()
    {
        if (!IsActive) return;
        sinceHit = 0;
        _SetColor(flashColor);
        GiveWay(1);
    }

    public void FlashOff()
    {
        sinceHit = FightLook.JoltSeconds;
        _SetColor(baseColor);
        GiveWay(0);
    }

    protected override void Update()
    {
        if (sinceHit >= FightLook.JoltSeconds) return;
        var before = sinceHit;
        sinceHit += Time.RealDelta;
        if (before < interval && sinceHit >= interval) _SetColor(baseColor);
        GiveWay(1 - Ease.OutQuad(Math.Min(1, sinceHit / FightLook.JoltSeconds)));
    }

    void _SetColor(Colour col) => Figure.Look = Figure.Look with { Fill = col };

    /// <summary>The figure is drawn facing right, so back is to the left.</summary>
    void GiveWay(float share) => Object.LocalPosition = Object.LocalPosition with { X = -Jolt * share };
}
