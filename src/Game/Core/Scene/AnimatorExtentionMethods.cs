/*
 * Reads a Timeline's states by name and tells how far the current one has played. Time multiplies
 * the state's length by the fraction of its own Time: length 2 and Time 2.25 give 0.5 seconds, and
 * no state gives 0.
 */
namespace LanternMarch.DirizuroCommon;

public static class AnimatorExtentionMethods
{
    public static TimelineState? GetClip(this Timeline? animator, string name) => animator?.States.FirstOrDefault(s => s.Name == name);
    public static IReadOnlyList<TimelineState> GetAnimationClip(this Timeline animator) => animator.States;

    public static bool IsPlaying(this Timeline animator, string name) => animator.IsIn(name);
    public static bool IsAnimationFinished(this Timeline animator, string name) => animator.HasFinished && animator.IsIn(name);

    /// <summary>The seconds played within the current loop.</summary>
    public static float Time(this Timeline animator) =>
        VaktTools.GetCurrentState(animator) is { } state ? (float)(state.Length * (state.Time % 1)) : 0;
}
