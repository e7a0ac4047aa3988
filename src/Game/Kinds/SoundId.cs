namespace LanternMarch;

/// <summary>The sounds that code asks for; those of animations are found by their events.</summary>
public static class SoundId
{
    public const int March = 1000, Duel = 1010, Dungeon = 1020, Title = 1030;

    public const int
        Click = 20000, Close = 20010, QuestReward = 20020, LevelUp = 20030, Upgrade = 20040, Panel = 20050,
        Denied = 20060, Notice = 20070, Equip = 20080, Coins = 20090, Chest = 20100, Rebirth = 20110;

    public const int Boss = 30000, CutIn = 30010, Blaze = 30020, Win = 30030, Loss = 30040, Critical = 30050, Block = 30060,
        ArrowHit = 30070;
}
