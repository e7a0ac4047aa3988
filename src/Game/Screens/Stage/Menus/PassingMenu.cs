namespace LanternMarch.UIStage;

/// <summary>Sends a menu away with the next touch, whatever that hits: it lies over the fight.</summary>
public sealed class PassingMenu : Component
{
    bool isNew, isTouched;

    public Action Leave { get; set; } = () => { };

    protected override void OnEnable() => Begin();

    /// <summary>It has just come: for one that waits out of sight, not switched off.</summary>
    internal void Begin() => (isNew, isTouched) = (true, false);

    protected override void Update()
    {
        // The touch that called it may have been shorter than a frame.
        var isDown = Object.World.Input.IsTouched && !isNew;
        isNew = false;
        if (isTouched && !isDown) Leave();
        isTouched = isDown;
    }
}
