using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>The leagues of the duels, and what they pay.</summary>
static class DuelTables
{
    static readonly Words[] leagues =
    [
        ("Clay League", "흙 리그"), ("Stone League", "돌 리그"), ("Iron League", "쇠 리그"), ("Bronze League", "청동 리그"),
        ("Silver League", "은 리그"), ("Gold League", "금 리그"), ("Jade League", "옥 리그"), ("League of Dawn", "새벽 리그"),
    ];

    public static void Fill(TableBook book)
    {
        var firstRank = 1;
        for (var i = 0; i < leagues.Length; i++)
        {
            var (id, lastRank) = ($"league{i + 1}", i < Balance.LeagueRanks.Length ? Balance.LeagueRanks[i] : int.MaxValue);
            book.Get<PvpLeagueInfo.DataSet>().data.Add(id, new()
            {
                id = id, nameLangID = leagues[i].In(book), iconSpriteName = $"league_{i + 1}",
                teamRankMin = firstRank, teamRankMax = lastRank,
            });
            book.Get<PvpReward.DataSet>().data.Add(id, [.. Places(id, i)]);
            firstRank = lastRank + 1;
        }

        AddResult(book, PvpResultType.win, Balance.Win, ("Winner's purse", "승자의 주머니"), Balance.WinPurse, Balance.WinJewels);
        AddResult(book, PvpResultType.draw, Balance.Draw, ("Shared purse", "나눠 가진 주머니"), Balance.DrawPurse, Balance.OtherJewels);
        AddResult(book, PvpResultType.lose, Balance.Loss, ("Purse of comfort", "위로금 주머니"), Balance.LossPurse, Balance.OtherJewels);
    }

    static IEnumerable<PvpReward.Data> Places(string league, int index)
    {
        var (first, factor) = (1, 1 + index * Balance.MorePerLeague * 0.01);
        foreach (var (last, coins, jewels, chests) in Balance.Places)
        {
            yield return new()
            {
                id = $"{league}_{first}", league = league, rankMin = first, rankMax = last,
                rankingInfo = last == first ? $"{first}" : last == int.MaxValue ? $"{first}+" : $"{first} ~ {last}",
                teamCoin = (int)(coins * factor), jewel = (int)(jewels * factor),
                itemBox_1 = chests > 0 ? BoxIds.Chest(Math.Min(2 + index / 2, 5)) : "", boxCnt_1 = chests,
            };
            first = last + 1;
        }
    }

    static void AddResult(TableBook book, PvpResultType result, (int Points, int Bonus, int MostBonus) points, Words purse,
        string coins, string jewels)
    {
        var (itemBox, jewelBox) = ($"duel_{result}", $"duelJewels_{result}");
        BoxLook.Wrapped(purse).Add(book, itemBox, Contents.Read(coins));
        BoxLook.Wrapped(("The tiger's thanks", "호랑이의 감사")).Add(book, jewelBox, Contents.Read(jewels));
        book.Get<PvpSingleReward.DataSet>().data.Add(result.ToString(), new()
        {
            point = points.Points, bonus = points.Bonus, bonusMax = points.MostBonus, itemBox = itemBox, jewelBox = jewelBox,
        });
    }
}
