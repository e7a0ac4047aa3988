namespace LanternMarch.Services;

/// <summary>Pays the player by letter for his place in the league, every day at midnight in Korea.</summary>
static class LeaguePay
{
    const string Letter = "pvpRank";

    /// <summary>The last such midnight, in milliseconds since 1970.</summary>
    internal static long LastPayday(long now) =>
        ConvertJsTime.ToJsTime(TimeTools.GetLastTime(ConvertJsTime.ToDateTime(now), TimeTools.UTC_MIDNIGHT_KR, 0, 0));

    /// <summary>Writes the letters for all paydays since the last call. With Sunday's, the player's week of duels is over.</summary>
    internal static void CatchUp(FunctionCall call)
    {
        if (call.DuelWeek is not { } week || LastPayday(call.Now) <= week.paid) return;
        var league = new League(week.group);
        // A damaged date would have letters written for centuries.
        week.paid = Math.Max(week.paid, league.Week.Start);
        while (week.paid < Math.Min(LastPayday(call.Now), league.Week.End))
        {
            week.paid += TimeTools.ONE_DAY_MIL;
            if (call.LeagueRow is not { } row) continue;
            var place = league.PlaceOf(row.point, week.paid - 1, call.Processions);
            call.SendMail(new Mail().SetPvpBody(Letter, week.league, place).AttachForPvp(week.league, place));
        }
        call.DuelWeek = call.Now < league.Week.End ? week : null;
    }
}
