/*
 * Settles a finished duel in the record, the week's ranking and the player's league row. Run
 * counts the win streak first, since the points gained depend on it. Note then adds the gain to
 * the league row, whose new total is copied into the record. The result also picks the two boxes
 * that he gets.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>What a duel brings: points, a place in the league, and two boxes.</summary>
static class PvpResult
{
    internal static PvpResultRes Run(FunctionCall call, PvpResultReq req)
    {
        var (record, result) = (call.Record, PrimTools.ToEnum<PvpResultType>(req.result, ignoreCase: false));
        // A draw ends the streak just as a defeat does: after three wins in a row, either sets it
        // to 0.
        record.playInfo.pvpWinStack = result == PvpResultType.win ? record.playInfo.pvpWinStack + 1 : 0;
        var gain = DuelPoints.Of(result, record.playInfo.pvpWinStack);
        record.playInfo.pvpRankPoint = (int)Note(call, result, gain).point;
        call.Rank(RankingKind.pvpPoint, points => points + gain);

        var row = PvpSingleReward.Get(req.result)!;
        foreach (var box in (string[])[row.itemBox, row.jewelBox]) record.boxes.AddVal(box, 1);
        return new()
        {
            point = record.playInfo.pvpRankPoint, winStack = record.playInfo.pvpWinStack, itemBox = row.itemBox, jewelBox = row.jewelBox,
        };
    }

    /// <summary>Counts the duel in the league's list. The week's first one adds his row there.</summary>
    static LeagueRow Note(FunctionCall call, PvpResultType result, int gain)
    {
        // This must come before LeagueRow is read or set, as the row's path is made from the week
        // that it begins.
        var week = call.BeginDuels();
        var row = call.LeagueRow ?? new() { group = week.group, point = Standing.FirstDuelPoints };
        var duels = row.ExtractPvpRecord() ?? new();
        if (result == PvpResultType.win) duels.win++;
        else if (result == PvpResultType.draw) duels.draw++;
        else duels.lose++;
        row.Set(call.Record.teamInfo.curTitle, "", row.point + gain, PacketJson.ToElement(duels));
        return call.LeagueRow = row;
    }
}
