/*
 * Tracks progress through the dungeon and holds the weapons drawn for the level after it. A draw
 * reads maxLv, so maxLv has to be raised before RollingRewards is called; changing it alone leaves
 * the old rewards standing. Copying and resetting replace level and rewards together.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>The highest level of the dungeon that the player cleared, and the weapons that the next one brings.</summary>
public class Dungeon : IUserData, IJsonOnDeserialized
{
    public const int MAX_REWARD_CNT = 3;

    public sealed class Reward
    {
        public string weapon = "";
        public int count;
    }

    /// <summary>The highest level cleared.</summary>
    public int maxLv;

    public readonly List<Reward> rewards = new(MAX_REWARD_CNT);

    /// <summary>
    /// Stops at the top: once Dun.MAX_LV is cleared, that same level comes again.
    /// </summary>
    public int GetNextLv() => Math.Min(maxLv + 1, Dun.MAX_LV);

    /// <summary>Draws the weapons that the next level brings, for the player's fighters.</summary>
    public void RollingRewards(IReadOnlyList<string> ownHunters) => MakeRewardData(rewards, ownHunters, MAX_REWARD_CNT);

    /// <summary>
    /// Fills the caller's list, which ends up empty if the level has no row.
    /// </summary>
    public void MakeRewardData(List<Reward> rewards, IReadOnlyList<string> ownHunters, int rewardCnt)
    {
        rewards.Clear();
        if (Dun.Get(GetNextLv()) is not { } row)
            return;
        for (var n = 0; n < rewardCnt; n++)
        {
            // Indexes start at 0, grades and counts at 1: index 2 gives grade 3.
            var grade = Rands.WeightedRandomIdx(row.gradeRates) + 1;
            var count = Rands.WeightedRandomIdx(row.countRates) + 1;
            // A draw without a weapon is skipped, not repeated, so fewer than rewardCnt may come.
            if (Weapon.GetRandomOwns(Rands.PickOne(ownHunters), grade) is { } weapon)
                rewards.Add(new() { weapon = weapon, count = count });
        }
    }

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (maxLv is < 0 or > Dun.MAX_LV) throw new JsonException($"The dungeon has no level {maxLv}.");
    }

    public void Copy(IUserData data)
    {
        var other = (Dungeon)data;
        maxLv = other.maxLv;
        rewards.Clear();
        // New Reward objects keep later changes to one record out of the other.
        rewards.AddRange(other.rewards.Select(reward => new Reward { weapon = reward.weapon, count = reward.count }));
    }

    public void Init() => SetEmptyData();
    public void SetStartData() => SetEmptyData();

    public void SetEmptyData()
    {
        maxLv = 0;
        rewards.Clear();
    }
}
