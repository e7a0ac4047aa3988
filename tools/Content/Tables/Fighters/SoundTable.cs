using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Music, and the sounds of screens and stages.</summary>
static class SoundTable
{
    public const int FirstOfFighters = 100_000;

    public static void Fill(TableBook book)
    {
        void Music(int id, string clip) => Add(book, id, clip, "Music");
        void Screen(int id, string clip) => Add(book, id, clip, "Interface");
        void Stage(int id, string clip) => Add(book, id, clip, "Battle");

        Music(SoundId.March, "music_march");
        Music(SoundId.Duel, "music_duel");
        Music(SoundId.Dungeon, "music_dungeon");
        Music(SoundId.Title, "music_title");

        Screen(SoundId.Click, "click");
        Screen(SoundId.Close, "close");
        Screen(SoundId.QuestReward, "quest_reward");
        Screen(SoundId.LevelUp, "level_up");
        Screen(SoundId.Upgrade, "upgrade");
        Screen(SoundId.Equip, "equip");
        Screen(SoundId.Chest, "chest");
        Screen(SoundId.Rebirth, "rebirth");

        Stage(SoundId.Boss, "boss");
        Stage(SoundId.CutIn, "cut_in");
        Stage(SoundId.Blaze, "blaze");
        Stage(SoundId.Win, "win");
        Stage(SoundId.Loss, "loss");
        Stage(SoundId.ArrowHit, "arrow_hit");
    }

    public static void Add(TableBook book, int id, string clip, string group, string actor = "", string @event = "") =>
        book.Get<Sound.DataSet>().data.Add(id, new()
        {
            id = id,
            resource = clip,
            actorID = actor,
            spineEventName = @event,
            mixer = group == "Music" ? "Bgm" : "Sfx",
            mixerGroup = group,
        });
}
