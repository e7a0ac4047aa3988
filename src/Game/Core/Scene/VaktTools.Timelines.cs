namespace LanternMarch;

/// <summary>Asks for, plays and awaits a widget's animations.</summary>
public static partial class VaktTools
{
    public static bool IsState(Timeline animator, string name) => animator.IsIn(name);

    /// <summary>In that state, or on the way there.</summary>
    public static bool IsInState(Timeline animator, string name) => animator.IsIn(name) || animator.Next?.Name == name;

    public static TimelineState? GetCurrentState(Timeline animator) => animator.Next ?? animator.Current;

    /// <summary>Plays a state from a share of its length, or holds that pose at speed 0. A disabled timeline stays as it is.</summary>
    public static void SetAnimStopAtFrame(Timeline animator, string name, float normalizedTime, float speed)
    {
        if (animator.Enabled) animator.Play(name, normalizedTime, speed);
    }

    public static Wait WaitAniState(Timeline animator, string name) => Wait.For(() => IsState(animator, name));

    public static Wait WaitAniPlay(Timeline animator, float normalizedTime) => Wait.For(() => animator.Current?.Time >= normalizedTime);

    public static Wait WaitAniStatePlay(Timeline animator, string name, float normalizedTime)
    {
        return Wait.For(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return WaitAniState(animator, name);
            yield return WaitAniPlay(animator, normalizedTime);
        }
    }

    /// <summary>In spite of its name it waits for as long as the condition holds.</summary>
    public sealed class SafeWaitUntil(Func<bool> expr) : CustomWait
    {
        public override bool KeepWaiting => expr();
    }
}
