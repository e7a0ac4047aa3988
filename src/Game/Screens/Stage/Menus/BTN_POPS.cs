namespace LanternMarch.UIStage;

/// <summary>What the buttons of the stage's menus lead to. Some of it was never opened; the numbers stay.</summary>
public enum BTN_POPS
{
    NONE, TEAM, CHATTING, SHOP, HUNTER, SAMSARA, BATTLE_CONTENTS, SUB_CONTENTS, TEAM_SETTINGS, INVENTORY, ROULTTE, QUEST, MAIL, RANKING,
    SLEEPMODE, OPTION, PVP, TROOP_PVP, HELL_RAID, DUNGEON_SEARCH, SMITH, SOUL_EXPEDITION, GUILD, ETC_FOLD, ALTEROFPOWER, JEWEL_SHOP,
    SOUL_SHOP, ESSENCE_SHOP, EVENT, CHEAT,
}
