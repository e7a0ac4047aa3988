/*
 * Numbers the screens, and UIDef relies on both their order and their names. Its loop enters the
 * ids from GameLoading up to Max that no other line has entered, and AddGame builds the resource
 * from the name. AParam opens a screen by its class name, which must then equal an id here.
 */
namespace LanternMarch;

/// <summary>Every screen and popup. Another program may add its own beyond the last.</summary>
public enum UIID
{
    /// <summary>
    /// Blind is 0, and so the default value of a UIID. The twelve ids up to SelectServer lie before
    /// the loop's start: a new one among them needs an AddInfo of its own, or UIDef.Get returns
    /// null for it.
    /// </summary>
    Blind, WebLoading, Disconnected, NoticeBox, MsgBox, AccountLogin, FirebaseEmailLogin, AccountRegister, AuthInfo, ChangePw,
    SelectAuth, SelectServer, GameLoading, Pan_Loading, Pan_MainMenu, Pan_Stage, Pan_Hunters, Pan_ThemeSelect, Pop_ThemeInfo,
    Pop_TeamInfo, Pop_TeamEmblem, Pop_TeamNameInput, Pop_TeamNameConfirm, Pop_SamsaraGradeUP, Pop_WeaponGradeUp,
    Pop_WeaponTranscend, Pop_Samsara, Pop_SamsaraResult, Pop_TeamSetting, Pop_TeamSettingPvp, Pop_TeamSettingTheme,
    Pop_TeamSettingDun, Pop_TeamName, Pop_Inventory, Pop_InventoryLoading, Pop_GetItems, Pop_NoticeBox, Pop_NoticeDeadLock,
    Pop_NoticeAlert, Pop_NoticeSlideBar, Pop_SamsaraReserve, Pop_Intro, Pan_StagePvp, Pan_Pvp, Pop_PvpResultWin, Pop_PvpDraw,
    Pop_PvpDefeat, Pop_BattleSpeed, Pop_Event, Pop_WeaponPreset, Pop_Option, Pop_EssenceRefund, Pop_PowerSaving,
    Pop_EliteTicketBuy, Pop_PaymentReward, Pop_EssenceRefundResult, Pop_OfflineModeReward, Pop_Quest, Pop_MailBox,
    Pop_NotEnoughJewel, Pop_Ranking, Pop_Rewards, Pop_RewardSingle, Pop_Shop, Pop_SpecialPackDetail, Pop_HunterPackDetail,
    Pop_HunterPackConfirmSingle, Pop_PassivePackConfirm, Pop_ItemBoxDetail, Pop_CoinPackConfirm, Pop_ShopItemRecept,
    Pop_HelldomDetail, Pan_DungeonExploration, Pan_StageDun, Pop_DunSuccess, Pop_DunFail, Pop_DunContinue, Pop_HunterAppear,
    Pop_HunterBuyConfirm, Pop_DunDropTicketBuy, Pop_DunTicketBuy, Pop_PvpTicketBuy, Pop_PVPReady, Pop_FeverFx, Pop_DunReady,
    Pop_Present, Pop_Chatting, Pop_ChatUserInformation, Pop_SoulExpedition, Pop_SoulExpeditionReady, Pop_SoulExpeditionProgress,
    Pop_SoulExpeditionConfirm, Pop_SoulExpeditionRefresh, Pop_ExpeditionRefreshResult, Pop_SoulExpeditionResult,
    Pop_SoulExpeditionProduction, Pop_HellAltar, Pop_HellAltarConfirm, Pop_GuideQuest, Pop_Notice, Pop_Account, Pop_Update,
    Pop_Cheat, Pop_SamsaraDisplay, Pop_LangSelect,
    /// <summary>
    /// Not a screen: it ends the loop in UIDef and sizes defMap, so a new id goes above it.
    /// </summary>
    Max,
}
