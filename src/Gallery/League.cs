/*
 * Puts a made-up pvp ranking into the local ranking cache, under the key made from the pvp kind.
 * With no own name, myData stays null; otherwise it is the very entry in the list.
 */
using System.Text.Json;

namespace LanternMarch.Gallery;

/// <summary>A full league, in which the player stands fourth, or hasn't fought yet.</summary>
static class League
{
    /// <summary>
    /// An index from zero, so the own entry has rank 4 and 2460 - 3 * 14 = 2418 points.
    /// </summary>
    const int Own = 3;

    internal static void Fill(string league, string? ownName = null)
    {
        // The eight names repeat down the list, so the own name returns at rank 12.
        string[] names = ["PaperTiger", "SaltAndAsh", "달빛을따라걷는사람들의밤", ownName ?? "SoftSteps", "NinthCandle", "MudOnBoots", "OldUmbrella", "QuietBells"];
        var list = Enumerable.Range(0, Ranking.LEAGUE_RANKING_NUM).Select(i => new RankingDisp
        {
            rank = i + 1, title = names[i % names.Length], point = 2460 - i * 14,
            ext = JsonSerializer.SerializeToElement(new { win = 161 - i, draw = i % 4, lose = 12 + i }),
        }).ToList();
        LocalData.rank.rankingCache.ranks.Set(RankingMan.MakeKey(RankingKind.pvp, 0), new Ranking
        {
            kind = nameof(RankingKind.pvp), list = list, myData = ownName == null ? null : list[Own], ts = TimeSvr.NowJs,
            ext = JsonSerializer.SerializeToElement(new { league }),
        });
    }
}
