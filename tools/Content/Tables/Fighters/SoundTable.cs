using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Music, and the sounds of screens and stages. Code knows the first ones by number.</summary>
static class SoundTable
{
    public const int FirstOfFighters = 100_000;

    public static void Fill(TableBook book)
    {
        void Music(int id, string clip) => Add(book, id, clip, "Music");
        void Screen(int id, string clip) => Add(book, id, clip, "Interface");
        void Stage(int id, string clip) => Add(book, id, clip, "Battle");

        Music(1000, "music_march");
        Music(1010, "music_duel");
        Music(1020, "music_dungeon");
        Music(1030, "music_title");

        Screen(20000, "click");
        Screen(20010, "close");
        Screen(20020, "quest_reward");
        Screen(20030, "level_up");
        Screen(20040, "upgrade");
        Screen(20050, "panel");
        Screen(20060, "denied");
        Screen(20070, "notice");
        Screen(20080, "equip");
        Screen(20090, "coins");
        Screen(20100, "chest");
        Screen(20110, "rebirth");

        Stage(30000, "boss");
        Stage(30010, "cut_in");
        Stage(30020, "blaze");
        Stage(30030, "win");
        Stage(30040, "loss");
        Stage(30050, "critical");
        Stage(30060, "block");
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
