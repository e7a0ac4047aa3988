namespace LanternMarch;

/// <summary>The sounds that code asks for; those of animations are found by their events.</summary>
public static class SoundId
{
    public const int March = 1000, Duel = 1010, Dungeon = 1020, Title = 1030;

    public const int
        Click = 20000, Close = 20010, QuestReward = 20020, LevelUp = 20030, Upgrade = 20040, Equip = 20080,
        Chest = 20100, Rebirth = 20110;

    public const int Boss = 30000, CutIn = 30010, Blaze = 30020, Win = 30030, Loss = 30040, ArrowHit = 30070;
}
