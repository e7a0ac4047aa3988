/*
 * Lists the animation names of a skeleton in the log, each followed by its events with their
 * times. Start does this once for the skeleton set by then, and OnShowAniList can repeat it after
 * another was assigned. The public LogEvents does the same for a single animation of a figure.
 */
using System.Globalization;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Workshop;

/// <summary>Logs the animations of a skeleton, and their events.</summary>
sealed class TestSpineDataGet : Component
{
    /// <summary>The skeleton to read. Without one, nothing is listed.</summary>
    public SkeletonData? m_skeletonDataAssets { get; set; } = World.Current.Content.Skeletons["darkKnight"];

    protected override void Start() => OnShowAniList();

    public void OnShowAniList()
    {
        if (m_skeletonDataAssets == null) return;
        Journal.Info("Animation List");
        foreach (var animation in m_skeletonDataAssets.Animations)
        {
            Journal.Info(animation.Name);
            LogEvents(animation);
        }
    }

    public void LogEvents(string animationName, SkeletonAnimation figure)
    {
        // A figure without a skeleton, or a name that finds no animation, logs nothing.
        if (figure.Skeleton?.FindAnimation(animationName) is { } animation) LogEvents(animation);
    }

    static void LogEvents(AnimationData animation)
    {
        // At most three decimals, with a point in every culture: 1.23456 becomes 1.235, and 0.5
        // becomes .5.
        foreach (var (time, name) in animation.Events)
            DevDebug.Log("Event {0} happens at {1} seconds.", name, time.ToString("##.###", CultureInfo.InvariantCulture));
    }
}
