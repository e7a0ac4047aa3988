namespace LanternMarch;

// Measures how active the player is.
public sealed partial class AppMan
{
    const float Busy = 180, Resting = 600;

    public enum AggresiveLevel { Normal = 0, Discrete = 1, Idle = 2 }

    /// <summary>When the player last touched the game, in real seconds since its start.</summary>
    public float lastInputTs { get; private set; }

    public float elapsedLastInputSec => (float)Time.RealNow - lastInputTs;

    public void SetLastInputTs() => lastInputTs = (float)Time.RealNow;

    /// <summary>The less the player does, the longer small changes may wait to be reported.</summary>
    public AggresiveLevel CalcAggresiveLevel() =>
        elapsedLastInputSec < Busy ? AggresiveLevel.Normal
        : elapsedLastInputSec < Resting && !UIID.Pop_PowerSaving.IsOpened() ? AggresiveLevel.Discrete
        : AggresiveLevel.Idle;

    protected override void Update()
    {
        if (World.Current.Input.IsTouched) SetLastInputTs();
    }
}
