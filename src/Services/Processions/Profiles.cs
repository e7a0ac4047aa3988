/*
 * Builds a procession's documents at the moment of asking. Get finds the procession by the id in
 * the path, takes its standing now and shapes that into the section wanted; GetStamp does likewise
 * for the time it was last seen.
 */
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>What can be looked up of a procession: the same documents that a player has.</summary>
sealed class Profiles(Lazy<Processions> processions) : IComputedDocuments
{
    public JsonElement? Get(string path)
    {
        // Only paths of exactly two parts, such as "teamInfo/" and an id, reach the lookup; an
        // unknown id gives null, as does an unknown section below.
        if (path.Split('/') is not [var section, var id] || processions.Value.Find(id) is not { } who) return null;
        var standing = who.At(ConvertJsTime.ToJsTime(Time.UtcNow));
        return section switch
        {
            "stageInfo" => PacketJson.ToElement(ToStageInfo(standing)),
            "playInfo" => PacketJson.ToElement(new PlayInfo { totalSamCount = standing.Rebirths, pvpRankPoint = standing.DuelPoints }),
            "teamInfo" => PacketJson.ToElement(new TeamInfo { title = who.Name, emblem = standing.Emblem }),
            "user" => PacketJson.ToElement(new { created = who.FirstDay }),
            _ => null,
        };
    }

    public IEnumerable<KeyValuePair<string, JsonElement>> Find(string collection, Query query) => [];

    /// <summary>When the procession was last seen; null for anybody else's path.</summary>
    internal long? GetStamp(string path) =>
        path.Split('/') is ["ts", var id, nameof(TimeStamps.Kind.recent)] && processions.Value.Find(id) is { } who
            ? who.Habits.LastSeenAt(ConvertJsTime.ToJsTime(Time.UtcNow))
            : null;

    static StageInfo ToStageInfo(Standing standing)
    {
        var stages = new StageInfo();
        stages.UpdateTeamRank(standing.BestStage);
        stages.MoveTheme(standing.Hell);
        // A hell that isn't open yet counts 0 and is left out. With a best stage of 500, one that
        // opens at 300 gets (500 - 300) * 0.8 = 160.
        foreach (var hell in Themes.Db.data.Keys)
            if (standing.BestStageIn(hell) is > 0 and var best) stages.UpdateMaxStage(hell, best);
        return stages;
    }
}
