namespace LanternMarch;

public static partial class Constant
{
    /// <summary>
    /// The templates that screens and fights share; each name is the key of its pool too. UI_TXT_LANG and UI_SLOT… have no template, as
    /// lists make their rows themselves.
    /// </summary>
    public static class POOL_OBJECT
    {
        // On the field.
        public const string DROP_SOUL_COIN = "Drop_Soul_Coin";
        public const string ITEM_BOX = "ItemBox";
        public const string SKILL_BOX = "SkillBox";
        public const string SUMMON_SKELETON = "VoodooSkeleton";

        // Over a fighter's head.
        public const string UI_HPBAR = "UI_HPBar";
        public const string UI_BUFFBAR = "UI_BuffBar";
        public const string UI_BUFF = "UI_Buff";
        public const string UI_STAT_LOG = "UI_Stat_Log";
        public const string UI_DAMAGE = "UI_Damage";
        public const string UI_TALKBOX = "UI_TalkBox";

        // On screens.
        public const string UI_SOUL_COIN = "UI_Soul_Coin";
        public const string UI_ASSETTEXT = "UI_AssetText";
        public const string UI_LEVEL_UP = "UI_Level_Up";
        public const string UI_TXT_LANG = "UI_txt_lang";
        public const string UI_SLOT_WEAPON = "UI_Slot_Weapon";
        public const string UI_SLOT_SKILL = "UI_Slot_Skill";
        public const string UI_SLOT_EMBLEM = "UI_Slot_Emblem";
        public const string UI_SLOT_ITEM = "UI_Slot_Item";
        public const string UI_SLOT_GET_ITEM = "UI_Slot_GetItem";
        public const string UI_SLOT_PVP_REWARD = "UI_Slot_PvpReward";
        public const string UI_SLOT_PVP_RANKING = "UI_Slot_PvpRanking";
        public const string UI_SLOT_THEME = "UI_Slot_Theme";
        public const string UI_SLOT_HUNTER_PENALTY = "UI_Slot_Hunter_Penalty";
        public const string UI_SLOT_HUNTER_DropBenefit = "UI_Slot_Hunter_DropBenefit";
    }
}
