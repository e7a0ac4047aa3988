namespace LanternMarch.Services;

/// <summary>Every day at midnight in Korea the tiger reads out the list, and each place is paid by letter.</summary>
static class Reading
{
    const string Letter = "pvpRank";

    /// <summary>When it was last, in milliseconds since 1970.</summary>
    internal static long Before(long now) =>
        ConvertJsTime.ToJsTime(TimeTools.GetLastTime(ConvertJsTime.ToDateTime(now), TimeTools.UTC_MIDNIGHT_KR, 0, 0));

    /// <summary>Writes the letters for all readings since the last call. With Sunday's, the player's week in the ring is over.</summary>
    internal static void CatchUp(Visit visit)
    {
        if (visit.DuelWeek is not { } week || Before(visit.Now) <= week.paid) return;
        var league = new League(week.group);
        // A damaged date would have the tiger read for centuries.
        week.paid = Math.Max(week.paid, league.Week.Start);
        while (week.paid < Math.Min(Before(visit.Now), league.Week.End))
        {
            week.paid += TimeTools.ONE_DAY_MIL;
            if (visit.LeagueRow is not { } row) continue;
            var place = league.PlaceOf(row.point, week.paid - 1, visit.Company);
            visit.SendMail(new Mail().SetPvpBody(Letter, week.league, place).AttachForPvp(week.league, place));
        }
        visit.DuelWeek = visit.Now < league.Week.End ? week : null;
    }
}
