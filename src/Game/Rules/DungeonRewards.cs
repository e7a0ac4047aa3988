using LanternMarch.UserData;

namespace LanternMarch;

public static class DungeonRewards
{
    /// <summary>Gives the weapons that waited in the level, and leaves none.</summary>
    public static void Take(UserDataCore record)
    {
        foreach (var reward in record.dungeon.rewards) record.weapons.AddWeapon(reward.weapon, reward.count);
        record.dungeon.rewards.Clear();
    }
}
