namespace LanternMarch;

/// <summary>A button that acts as soon as it is pressed, and again and again while it is held.</summary>
public sealed class PortraitButton : Component, IHearPress, IHearRelease
{
    public const float delayStage_1st = 0.25f, delayStage_2nd = 0.15f, nextStageThreshold = 0.5f, continuableThreshold = 0.4f;

    double _timeButtonDown, _timeButtonUp = double.NegativeInfinity;
    Routine? _repeatPress;

    public event Action? onClick;

    public bool pressing { get; set; }

    /// <summary>For how many seconds it has been held.</summary>
    public float keepPressDuration { get; private set; }

    /// <summary>Clicks in a row: a press soon after the last one goes on counting.</summary>
    public int continuousPressCount { get; set; }

    public void OnPress(Touch touch)
    {
        if (pressing) return;
        (pressing, _timeButtonDown) = (true, Time.RealNow);
        StartRepeater();
    }

    public void OnRelease(Touch touch) => StopRepeater();
    protected override void OnEnable() => pressing = false;

    public void StartRepeater()
    {
        if (_repeatPress is not { IsRunning: true }) _repeatPress = StartRoutine(Repeat());
    }

    public void StopRepeater()
    {
        _repeatPress?.Stop();
        (pressing, _timeButtonUp) = (false, Time.RealNow);
    }

    IEnumerator<Wait> Repeat()
    {
        if (Time.RealNow - _timeButtonUp > continuableThreshold) continuousPressCount = 0;
        keepPressDuration = 0;
        while (true)
        {
            onClick?.Invoke();
            continuousPressCount++;
            var delay = Time.RealNow - _timeButtonDown > nextStageThreshold ? delayStage_2nd : delayStage_1st;
            yield return Wait.Seconds(delay);
            keepPressDuration += delay;
        }
    }
}
