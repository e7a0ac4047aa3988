using LanternMarch.UserData;

namespace LanternMarch;

public static class DungeonRewards
{
    /// <summary>Gives the player the weapons that were drawn for the cleared level, and clears their list.</summary>
    public static void Take(UserDataCore record)
    {
        foreach (var reward in record.dungeon.rewards) record.weapons.AddWeapon(reward.weapon, reward.count);
        record.dungeon.rewards.Clear();
    }
}
