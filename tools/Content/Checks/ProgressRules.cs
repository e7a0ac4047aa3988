/*
 * Checks that quests can be completed and shown, that unlocks and emblems wait for conditions the
 * player's record keeps, and that gifts sent by mail have a letter. Rules either demand keys from
 * a table or filter its rows and report those that break a condition. The set of kept conditions
 * decides for unlocks and emblems alike.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Quests, unlocks, emblems and mails.</summary>
static class ProgressRules
{
    /// <summary>What can be read from the player's record again after a start, with its event numbers.</summary>
    static readonly HashSet<(ConditionKind, int)> kept =
    [
        (ConditionKind.sam, 0), (ConditionKind.samLv, 1), (ConditionKind.weaponLv, 1), (ConditionKind.weaponCw, 1), (ConditionKind.hellPsv, 1),
        (ConditionKind.stage, 1), (ConditionKind.stage, 2), (ConditionKind.teamRank, 0), (ConditionKind.teamName, 0), (ConditionKind.hunter, 0),
        (ConditionKind.attendance, 0),
    ];

    /// <summary>
    /// terms and adds belong together by index, so their lengths must agree, and the steps they
    /// make must not total 0.
    /// </summary>
    public static IEnumerable<Fault> QuestsHaveSteps(WrittenTables t) => t.Rows<Quest.Data>()
        .Where(row => row.Data.require.CalcTotalStep() == 0 || row.Data.require.terms.Length != row.Data.require.adds.Length)
        .Select(row => row.Wrong(row.Data.require.terms, "one for each of adds, and at least one step"));

    /// <summary>
    /// The terms of the guide quests together must be 1, 2, 3 and so on, in whatever order the rows
    /// stand.
    /// </summary>
    public static IEnumerable<Fault> TheGuideRunsFrom1WithoutAGap(WrittenTables t)
    {
        var numbers = t.Rows<Quest.Data>().Where(row => row.Data.kind == Quest.QuestKind.guide)
            .SelectMany(row => row.Data.require.terms).Order().ToList();
        // One gap or duplicate shifts the numbers after it, so the first mismatch alone is
        // reported. With 1, 2, 4 it is 4 where 3 is expected; with 1, 2, 2 it is 2 where 3 is
        // expected.
        return numbers.Index().Where(number => number.Item != number.Index + 1).Take(1)
            .Select(number => new Fault(TableKind.Quest, "", $"the guide has {number.Item} where {number.Index + 1} is expected"));
    }

    /// <summary>
    /// The two comparisons are equal in both bad cases: a guide quest with an empty templateId, and
    /// another quest with one filled in.
    /// </summary>
    public static IEnumerable<Fault> GuideQuestsHaveATemplate(WrittenTables t) => t.Rows<Quest.Data>()
        .Where(row => row.Data.kind == Quest.QuestKind.guide == (row.Data.templateId == ""))
        .Select(row => row.Wrong(row.Data.templateId, "guide quests have a template, others none"));

    public static IEnumerable<Fault> ChallengesHaveTheirLook(WrittenTables t) => t.Demand(TableKind.ChallengeQuest,
        t.Rows<Quest.Data>().Where(row => row.Data.kind == Quest.QuestKind.challenge).Select(row => row.Key));

    public static IEnumerable<Fault> EverythingToUnlockHasItsCondition(WrittenTables t) =>
        t.Demand(TableKind.Unlock, PlayRules.Named<Unlock.UnlockID>());

    /// <summary>
    /// Kind and event number are looked up as a pair: stage with 1 or 2 passes, stage with 3
    /// doesn't. NONE waits for nothing and is let through.
    /// </summary>
    public static IEnumerable<Fault> UnlocksAndEmblemsWaitForWhatIsKept(WrittenTables t) => t.Rows<Unlock.Data>()
        .Where(row => row.Data.conKind != ConditionKind.NONE && !kept.Contains((row.Data.conKind, row.Data.eventNo)))
        .Select(row => row.Wrong(row.Data.conKind, $"with event number {row.Data.eventNo}, it would be forgotten at the next start"))
        .Concat(t.Rows<Emblem.Data>()
            .Where(row => row.Data.conKind != ConditionKind.NONE && !kept.Contains((row.Data.conKind, row.Data.eventNo)))
            .Select(row => row.Wrong(row.Data.conKind, $"with event number {row.Data.eventNo}, it would be forgotten at the next start")));

    public static IEnumerable<Fault> WhatTheShopWaitsForIsATeamRank(WrittenTables t) => t.Rows<Unlock.Data>()
        .Where(row => row.Key is "altar" or "pungdo" or "expedit" && row.Data.conKind != ConditionKind.teamRank)
        .Select(row => row.Wrong(row.Data.conKind, "teamRank: the shop compares it with the team's rank"));

    /// <summary>
    /// Each index must equal the row's position, so a new emblem goes at the end, or those after it
    /// must be renumbered.
    /// </summary>
    public static IEnumerable<Fault> EmblemsCountFrom0(WrittenTables t) => t.Demand(TableKind.Emblem, "000")
        .Concat(t.Rows<Emblem.Data>().Where((row, i) => row.Data.index != i).Select(row => row.Wrong(row.Data.index, "its place, from 0")));

    /// <summary>
    /// PlaceRules.CountFilled has arms for the four kinds besides NONE. A kind added here needs one
    /// there too, if its text has placeholders.
    /// </summary>
    public static IEnumerable<Fault> EmblemsCanSayHowToGetThem(WrittenTables t) => t.Rows<Emblem.Data>()
        .Where(row => row.Data.conKind is not (ConditionKind.NONE or ConditionKind.sam or ConditionKind.teamRank
            or ConditionKind.samLv or ConditionKind.stage))
        .Select(row => row.Wrong(row.Data.conKind, "NONE, sam, teamRank, samLv or stage"));

    /// <summary>
    /// The payback and hourly login ids are derived from Rules, so a longer list there demands more
    /// letters here.
    /// </summary>
    public static IEnumerable<Fault> GiftsThatGoOutByMailHaveALetter(WrittenTables t) => t.Demand(TableKind.MsgTemplate,
    [
        MsgTemplate.FIRST_LOGIN, MsgTemplate.FIRST_SAM,
        .. t.Rules.giftPaybackAmount.Select(MsgTemplate.GetPaybackMailId),
        .. BoxRules.StepsOf(Gift.Kind.hourlyLogin, t.Rules.giftHourlyLoginStart.Length),
    ]);
}
