namespace LanternMarch.UIStage;

/// <summary>Closes a menu with the next touch, wherever that is, since the menu covers the fight.</summary>
public sealed class MenuCloser : Component
{
    bool isNew, isTouched;

    public Action Leave { get; set; } = () => { };

    protected override void OnEnable() => Begin();

    /// <summary>
    /// Called when the menu appears. A menu that is moved out of sight instead of being switched off must call it itself.
    /// </summary>
    internal void Begin() => (isNew, isTouched) = (true, false);

    protected override void Update()
    {
        // A touch that was shorter than a frame still counts as held in the frame in which it opened the menu.
        var isDown = Object.World.Input.IsTouched && !isNew;
        isNew = false;
        if (isTouched && !isDown) Leave();
        isTouched = isDown;
    }
}
