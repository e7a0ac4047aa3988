/*
 * Starts routines and carries them on in the world's Waits and EndOfFrame phases. Begin runs a
 * routine at once up to its first wait, and the routine lists itself through Add; from then on
 * Resume advances it when IsDue agrees. An exception from its steps or its condition ends that
 * routine alone, through Fail.
 */
namespace LanternMarch.Engine;

/// <summary>Asks every waiting routine once a frame whether it may go on.</summary>
sealed class RoutineRunner
{
    readonly List<Routine> routines = [];

    internal RoutineRunner(World world)
    {
        Clock = world.Clock;
        world.Each(Phase.Waits, () => Resume(Phase.Waits));
        world.Each(Phase.EndOfFrame, () => Resume(Phase.EndOfFrame));
    }

    internal Clock Clock { get; }
    internal int Frame => Clock.Frame;

    internal Routine Start(Component host, IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, host, steps);
        Begin(routine);
        return routine;
    }

    internal void Begin(Routine routine)
    {
        var host = routine.StartedBy!;
        if (host.Object.IsActive && !host.IsDestroyed) Guarded(routine, begin: true);
        else Journal.Error($"'{host.Object.Name}' is inactive, so its routine can't start: activate it first.", host.Object);
    }

    internal void Add(Routine routine)
    {
        if (!routine.IsListed) routines.Add(routine);
        routine.IsListed = true;
    }

    internal void Run(Routine routine) => Guarded(routine, begin: false);

    static void Guarded(Routine routine, bool begin)
    {
        try
        {
            if (begin) routine.Begin();
            else routine.Advance();
        }
        catch (Exception e) { routine.Fail(e); }
    }

    void Resume(Phase phase)
    {
        // Routines added during the pass lie beyond this count and are first asked in a later one.
        for (int i = 0, count = routines.Count; i < count; i++)
        {
            var routine = routines[i];
            try
            {
                if (routine.IsRunning && routine.IsDue(phase)) routine.Advance();
            }
            catch (Exception e) { routine.Fail(e); }
        }
        // Entries go only here, so indexes hold during a pass, and a routine stopped and resumed
        // within the frame keeps its single entry.
        if (phase == Phase.EndOfFrame) routines.RemoveAll(static r => !(r.IsListed = r.IsRunning));
    }
}
