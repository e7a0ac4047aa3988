namespace LanternMarch.UIStage;

/// <summary>
/// Sends a menu away with the next touch, whatever that hits, and once nobody has touched anything for a while: it lies over the fight.
/// </summary>
public sealed class PassingMenu : Component
{
    const float Patience = 8;

    bool isNew, isTouched;
    float quiet;

    public Action Leave { get; set; } = () => { };

    protected override void OnEnable() => Begin();

    /// <summary>It has just come: for one that waits out of sight, not switched off.</summary>
    internal void Begin() => (isNew, isTouched, quiet) = (true, false, 0);

    protected override void Update()
    {
        // The touch that called it may have been shorter than a frame.
        var isDown = Object.World.Input.IsTouched && !isNew;
        isNew = false;
        quiet = isDown ? 0 : quiet + Time.Delta;
        if (isTouched && !isDown || quiet > Patience) Leave();
        isTouched = isDown;
    }
}
