namespace LanternMarch.Services;

/// <summary>Pays the player by letter for his place in the league, every day at midnight in Korea.</summary>
static class LeaguePay
{
    const string Letter = "pvpRank";

    /// <summary>The last such midnight, in milliseconds since 1970.</summary>
    internal static long LastPayday(long now) =>
        ConvertJsTime.ToJsTime(TimeTools.GetLastTime(ConvertJsTime.ToDateTime(now), TimeTools.UTC_MIDNIGHT_KR, 0, 0));

    /// <summary>Writes the letters for all paydays since the last call. With Sunday's, the player's week of duels is over.</summary>
    internal static void CatchUp(Visit visit)
    {
        if (visit.DuelWeek is not { } week || LastPayday(visit.Now) <= week.paid) return;
        var league = new League(week.group);
        // A damaged date would have letters written for centuries.
        week.paid = Math.Max(week.paid, league.Week.Start);
        while (week.paid < Math.Min(LastPayday(visit.Now), league.Week.End))
        {
            week.paid += TimeTools.ONE_DAY_MIL;
            if (visit.LeagueRow is not { } row) continue;
            var place = league.PlaceOf(row.point, week.paid - 1, visit.Company);
            visit.SendMail(new Mail().SetPvpBody(Letter, week.league, place).AttachForPvp(week.league, place));
        }
        visit.DuelWeek = visit.Now < league.Week.End ? week : null;
    }
}
