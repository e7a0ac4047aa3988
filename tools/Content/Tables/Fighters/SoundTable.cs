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
        void Signal(int id, string clip) => Add(book, id, clip, "Signals");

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

        Signal(SoundId.Boss, "boss");
        Signal(SoundId.CutIn, "cut_in");
        Signal(SoundId.Blaze, "blaze");
        Signal(SoundId.Win, "win");
        Signal(SoundId.Loss, "loss");
        Add(book, SoundId.ArrowHit, "arrow_hit", "Battle");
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
