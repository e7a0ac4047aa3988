namespace LanternMarch;

/// <summary>Clicks the button on its object again and again while it is held, after a while faster.</summary>
public sealed class ButtonRepeater : Component, IHearPress, IHearRelease
{
    Routine? pressRepeater;

    public float ThresholdNoticePressingTime { get; set; } = 0.7f;
    public float FastInputTerm { get; set; } = 0.1f;
    public float SlowInputTerm { get; set; } = 0.2f;

    public bool isPressing => pressRepeater is { IsRunning: true };

    public void OnPress(Touch touch) => pressRepeater = StartRoutine(Repeat());
    public void OnRelease(Touch touch) => pressRepeater?.Stop();

    IEnumerator<Wait> Repeat()
    {
        var button = Object.GetAdd<Button>();
        for (var start = Time.RealNow; ; button.Click())
            yield return Wait.Seconds(Time.RealNow - start > ThresholdNoticePressingTime ? FastInputTerm : SlowInputTerm);
    }
}
