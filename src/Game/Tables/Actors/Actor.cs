using System.Numerics;

namespace LanternMarch.Tables;

/// <summary>Everyone who can stand on a field: hunters, enemies and what hunters summon.</summary>
public sealed class Actor : TableBase<Actor, Actor.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        /// <summary>An enemy's is the sum of its theme, its battle type and its size, as in 230.</summary>
        public string actorID = "";

        /// <summary>Its template. No two rows share one: the pools would take them for the same actor.</summary>
        [RowOf(TableKind.ResourceInfo)] public string prefabName = "";

        /// <summary>A hunter's place among the hunters, from 0.</summary>
        public int index;

        [RowOf(TableKind.ActorSpine)] public string spineID = "";
        [RowOf(TableKind.ResourceInfo, Optional = true)] public string uiPrefabName = "";
        [TextId] public int nameLangID;
        [SpriteIn("hunterFace", Optional = true)] public string faceSpriteName = "";
        [SpriteIn("pvp", Optional = true)] public string pvpPortraitName = "";

        public ACTOR_TYPE actorType;
        public LOCATION location;
        public LOCATION attackLocation;
        public ATTACK_TYPE attackType;
        public ENEMY_THEME_TYPE eThemeType;
        public ENEMY_BATTLE_TYPE eBattleType;
        public ACTOR_SIZE size;

        /// <summary>The team's rank from which the hunter can be bought.</summary>
        public int reqTeamRank;

        /// <summary>What the actor does, the first possible step first.</summary>
        [RowOf(TableKind.ActorAction)] public string[] stepsInStage = [], stepsInPvp = [];

        // Rates in percent, speed in units a second, reach in units.
        public double atk, def, hp, def_pen, crit_rat, crit_dmg, acc_rat, dod_rat, mov_spd, atk_spd, atk_rng;

        /// <summary>The highest stands first in lists of a team.</summary>
        public int portraitPriority;

        public float rail_x, rail_y, rail_z;

        /// <summary>How far ahead of his place a hunter is drawn, and how far above it, so that he and others who stop there can be seen.</summary>
        public float stand_x, stand_y;

        [RowOf(TableKind.ActorAction, Optional = true)] public string activeActionID = "";

        /// <summary>Seconds.</summary>
        public float activeSkillCD;

        [TextId(Optional = true)] public int titleLangID, characteristicLandID, skillLangID, positionLangID, storyLangID, feverChatID;

        public Vector3 GetStageStartPosition() => new(rail_x, rail_y, rail_z);
    }

    public static Data? Get(string actorID) => Find(Db.data, actorID);

    public static Sprite? GetSpriteFace(string hunterID) => DynamicResourceManager.GetHunterPortraitSpriteWithKey(hunterID);
    public static Sprite? GetSpritePortrait(string hunterID) => DynamicResourceManager.GetHunterPvpPortrait(hunterID);
    public static Sprite? GetHunterpackPortrait(string hunterID) => DynamicResourceManager.GetHunterPackPortraits(hunterID);

    public static List<string> SortBattleJoinListWithPriority(List<string> actors)
    {
        actors.Sort((a, b) => Db.data[b].portraitPriority.CompareTo(Db.data[a].portraitPriority));
        return actors;
    }

    /// <summary>Writes a hunter's own stats over those in stat.</summary>
    public static void SetBaseStat(DicStat stat, string hunter)
    {
        var row = Db.data[hunter];
        stat[STAT.ATK] = row.atk;
        stat[STAT.DEF] = row.def;
        stat[STAT.MAXHP] = row.hp;
        stat[STAT.DEF_PEN] = row.def_pen;
        stat[STAT.CRIT_RATE] = row.crit_rat;
        stat[STAT.CRIT_DMG] = row.crit_dmg;
        stat[STAT.DODGE] = row.dod_rat;
        stat[STAT.ACCURACY] = row.acc_rat;
        stat[STAT.ATK_SPD] = row.atk_spd;
        stat[STAT.MOV_SPD] = row.mov_spd;
        stat[STAT.ATK_RNG] = row.atk_rng;
    }
}
