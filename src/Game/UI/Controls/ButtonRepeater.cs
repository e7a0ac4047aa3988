namespace LanternMarch;

/// <summary>Clicks the button on its object again and again while it is held, after a while faster.</summary>
public sealed class ButtonRepeater : Component, IHearPress, IHearRelease
{
    Routine? pressRepeater;
    float _pressingTime;

    public float ThresholdNoticePressingTime { get; set; } = 0.7f;
    public float FastInputTerm { get; set; } = 0.1f;
    public float SlowInputTerm { get; set; } = 0.2f;

    public bool isPressing => pressRepeater is { IsRunning: true };

    public void OnPress(Touch touch) => pressRepeater = StartRoutine(Repeat());
    public void OnRelease(Touch touch) => pressRepeater?.Stop();

    /// <summary>For how many seconds it has been held, or was the last time.</summary>
    public float GetPressingTime() => _pressingTime;

    public void ClickButton() => Object.GetAdd<Button>().Click();

    IEnumerator<Wait> Repeat()
    {
        var start = Time.RealNow;
        for (_pressingTime = 0; ; ClickButton())
        {
            var delay = Time.RealNow - start > ThresholdNoticePressingTime ? FastInputTerm : SlowInputTerm;
            yield return Wait.Seconds(delay);
            _pressingTime += delay;
        }
    }
}
