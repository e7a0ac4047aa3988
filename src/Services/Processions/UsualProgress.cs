/*
 * Turns hours of play into a stage and a number of rebirths, each by a formula of its own, with no
 * state kept.
 */
using System.Collections.Immutable;

namespace LanternMarch.Services;

/// <summary>How far a procession usually is after so many hours of play.</summary>
static class UsualProgress
{
    const double FirstRebirth = 0.85, HoursPerRebirth = 0.8;

    /// <summary>Hours, and the best stage by then.</summary>
    static readonly ImmutableArray<(double Hours, double Stage)> milestones =
    [
        (0, 1), (0.05, 10), (0.17, 30), (0.35, 60), (0.85, 105), (2, 160), (4, 230), (7, 320), (14, 500), (22, 700), (60, 850), (160, 1000),
        (400, 1150), (1000, 1300), (5000, 1600),
    ];

    internal static int StageAfter(double hours)
    {
        // Relies on ascending hours: the first milestone above the given time ends the search.
        for (var i = 1; i < milestones.Length; i++)
            if (hours < milestones[i].Hours)
            {
                // A straight line joins two milestones: 3 hours lies halfway from (2, 160) to (4,
                // 230) and gives 195.
                var (from, to) = (milestones[i - 1], milestones[i]);
                return (int)(from.Stage + (to.Stage - from.Stage) * (hours - from.Hours) / (to.Hours - from.Hours));
            }
        return (int)milestones[^1].Stage;
    }

    /// <summary>
    /// At 2.5 hours this is 1 + (int)(1.65 / 0.8) = 3.
    /// </summary>
    internal static int RebirthsAfter(double hours) => hours < FirstRebirth ? 0 : 1 + (int)((hours - FirstRebirth) / HoursPerRebirth);
}
