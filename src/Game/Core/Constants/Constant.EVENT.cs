namespace LanternMarch;

/// <summary>Values that several folders of the game share.</summary>
public static partial class Constant
{
    /// <summary>The events of <see cref="DirizuroCommon.Broadcaster"/>. A comment behind one names the type of its argument.</summary>
    public static class EVENT
    {
        // The stage and its fight.
        public const string STAGE_START = "stage_start";
        public const string STAGE_END = "battle_end";
        public const string STAGE_MODE_CLEAR = "stage_mode_clear";
        public const string STAGE_WIN = "stage_win";
        public const string STAGE_LOSE = "stage_lose";
        public const string PAUSE_STAGE = "pause_stage"; // bool
        public const string PAUSE_GAME = "pause_game"; // bool: true as it pauses
        public const string SPEED_CHANGE = "speed_change";
        public const string FEVER_STATE_CHANGE = "fever_state_change"; // Logic_Fever.FeverState
        public const string FEVER_RESIZE = "fever_resize";
        public const string CLEAR_DIALOG = "Refresh_dialog";

        // Fighters.
        public const string ACTOR_DIE = "actor_die"; // Actor
        public const string ACTOR_CC_ON = "actor_cc_on"; // Actor
        public const string ACTOR_CC_OFF = "actor_cc_off"; // Actor
        public const string ACTOR_ACTIVE_ON = "actor_active_on"; // Actor
        public const string ACTOR_ACTIVE_OFF = "actor_active_off"; // Actor
        public const string BOSS_APPEARED = "boss_appear";
        public const string BOSS_DAMAGED = "boss_damaged"; // float

        // What the player has and does.
        public const string HUNTER_PURCHASE = "hunterPurchase";
        public const string CHANGE_TEAMSETTING = "ChangeHunterTeamSetting";
        public const string CHANGE_EMBLEM = "change_emblem";
        public const string CHANGE_TICKET = "ticket_change";
        public const string CHANGED_USERBUFF = "userBuffChanged";
        public const string CHANGED_TASSET = "TassetChanged"; // TAssetKind
        public const string PRESENT_CHANGE = "PresentChanged";
        public const string WEAPON_SELECTED_CHANGED = "weapon_selected_changed"; // string: the weapon's id
        public const string COMPLETE_SAVE_PRESET = "CompleteSavePreset"; // WeaponPreset.Data.Slot
        public const string COMPLETE_LOAD_PRESET = "CompleteLoadPreset"; // string
        public const string SAMSARA_RESULT = "samsara_result";
        public const string SAMSARA_GRADE_UP = "sam_grade_up";
        public const string SAMSARA_BOOKING = "sam_booking";
        public const string QUEST_REWARD_RECEIVE = "questRecieved";
        public const string GUIDE_QUEST_REFRESH = "guideQuestRefresh";

        /// <summary>Something changed that a screen may show. Sent at every kill: listeners note it, and redraw once a frame.</summary>
        public const string REFRESH_UI = "refresh_ui";
        public const string REFRESH_UI_INVENTORY = "refresh_ui_inventory";
        public const string REFRESH_UI_BUFF = "refresh_ui_buff";

        /// <summary>Tells lists to rebuild their rows.</summary>
        public const string REFRESH_SCROLLVIEW = "refresh_scrollview";
    }
}
