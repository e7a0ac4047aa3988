namespace LanternMarch;

public static partial class Constant
{
    /// <summary>
    /// How much room lists and pools begin with. None of it is a limit, as they grow when they are full. Those that nothing reads are for
    /// lists that are made as large as their content.
    /// </summary>
    public static class CAPACITY
    {
        public const int TABLE_BRINGER_SOUL = 2600;
        public const int TABLE_SOULLVUP_COST = 3000;

        public const int ACTOR_STEP_COUNT = 16;
        public const int ACTOR_FIND_TARGETS = 36;
        public const int ACTOR_ANIMATION_COUNT = 16;
        public const int FSM_STATE_COUNT = 12;
        public const int STAT_COUNT = 128;
        public const int BUFF_MAX_COUNT = 12;
        public const int BUFF_TOTAL_MAX_COUNT = 128;

        public const int BULLET_BOLTDANCE_HITTERS = 24;
        public const int BULLET_DRAGONSHOT_HITTERS = 6;
        public const int SKILL_EXORCISM_BUFFS = 24;
        public const int SKILL_THUNDER_ZONE_TARGETS = 24;
        public const int SKILL_DEADBOMB_ZONE_FXS = 6;

        public const int STAGE_POOLING_OBJECT = 64;
        public const int STAGE_TOTAL_ACTOR_COUNT = 64;
        public const int STAGE_TAG_ACTORS = 12;
        public const int STAGE_SEARCH_LIST_COUNT = 32;
        public const int ENEMY_SPAWN_GROUP_COUNT = 5;
        public const int ENEMY_SPAWN_SERACH_COUNT = 12;
        public const int GAME_STATE_COUNT = 12;
        public const int GAME_STATE_INIT_PROCESS_COUNT = 12;

        public const int HUNTER_COUNT = 20;
        public const int SKILL_COUNT = 32;
        public const int WEAPON_COUNT = 24;
        public const int WEAPON_GRADE_COUNT = 4;
        public const int WEAPON_EQUIP_STAT_COUNT = 4;

        public const int UI_STAT_POOL_COUNT = 64;
        public const int UI_TEAM_STAT = 24;
        public const int UI_BASE_STAT = 3;
        public const int UI_HUNTER_STAT = 12;
        public const int UI_STAGE_BUTTON_COUNT = 24;
        public const int UI_EMBLEM_COUNT = 24;
        public const int UI_PVP_REWARD_SLOT_COUNT = 16;
    }
}
