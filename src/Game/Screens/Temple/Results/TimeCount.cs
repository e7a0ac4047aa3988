using LanternMarch.UI;

namespace LanternMarch.UIDun;

/// <summary>Counts down on a button, then does what a press would.</summary>
public sealed class TimeCount : Component
{
    Routine? corTimer;
    TextButton tmpCount;
    string caption = "";

    protected override void Awake() => (tmpCount, caption) = (Object.Find<TextButton>()!, Object.Find<TextButton>()!.Text);

    /// <summary>The last second shows 0.</summary>
    public void Setting(Action action, int time)
    {
        StopTimer();
        corTimer = StartRoutine(Count());

        IEnumerator<Wait> Count()
        {
            for (; time >= 0; time--)
            {
                tmpCount.Text = $"{caption} ({time})";
                yield return Wait.Seconds(1);
            }
            action();
        }
    }

    public void StopTimer() => corTimer?.Stop();
}
