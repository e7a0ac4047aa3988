/*
 * Keeps its list steady during a pass: removal only blanks a slot, and the blanks are swept out
 * after the loop.
 */
namespace LanternMarch.Engine;

/// <summary>Moves a world's timelines on once a frame.</summary>
sealed class TimelineRunner
{
    readonly List<Timeline?> timelines = [];
    readonly Clock clock;

    internal TimelineRunner(World world)
    {
        clock = world.Clock;
        world.Each(Phase.Timelines, Step);
    }

    internal void Add(Timeline timeline) => timelines.Add(timeline);

    internal void Remove(Timeline timeline) => timelines[timelines.IndexOf(timeline)] = null;

    void Step()
    {
        // The count is taken beforehand, so a timeline added during the pass waits for the next
        // one.
        for (int i = 0, count = timelines.Count; i < count; i++)
            try { timelines[i]?.Advance(clock); }
            catch (Exception e) { Journal.Failed(e, timelines[i]?.Object); }
        timelines.RemoveAll(static t => t == null);
    }
}
