/*
 * Fills defMap with an entry for each id from Blind up to, but not including, Max. The ids before
 * GameLoading are entered one by one; game screens go through AddGame in groups that share their
 * options, and a loop enters those still missing. AddInfo throws on an id entered twice, so an id
 * may stand in one group only, and the loop must come last.
 */
using static LanternMarch.UIID;
using static LanternMarch.UIOpt;

namespace LanternMarch;

public sealed partial class UIDef
{
    protected override void Initialize()
    {
        // UIID and UIOpt both have a Blind and both are imported, so the bare name would be
        // ambiguous.
        AddInfo(UIID.Blind, "Common/Blind", pooling: true);
        AddInfo(UIID.WebLoading, "System/WebLoading", pooling: true, order: 0);
        AddInfo(UIID.Disconnected, "System/Disconnected", order: 0);
        AddInfo(NoticeBox, "System/NoticeBox", Popup);
        AddInfo(MsgBox, "Common/MsgBox");
        AddInfo(AccountLogin, "Network/AccountLogin", PopupSolo);
        AddInfo(FirebaseEmailLogin, "Network/EmailLogin", PopupSolo);
        AddInfo(AccountRegister, "Network/AccountRegister", PopupSolo);
        AddInfo(AuthInfo, "Network/AuthInfo", PopupSolo);
        AddInfo(ChangePw, "Network/ChangePw", PopupSolo);
        AddInfo(SelectAuth, "Network/SelectAuth", UIOpt.Blind | PopAni);
        AddInfo(SelectServer, "Network/SelectServer", UIOpt.Blind);

        AddGame(Popup,
            Pop_ThemeInfo, Pop_TeamInfo, Pop_TeamEmblem, Pop_TeamNameInput, Pop_TeamNameConfirm, Pop_SamsaraGradeUP, Pop_WeaponGradeUp,
            Pop_WeaponTranscend, Pop_Samsara, Pop_TeamSetting, Pop_TeamSettingPvp, Pop_TeamSettingTheme, Pop_TeamSettingDun,
            Pop_TeamName, Pop_Inventory, Pop_GetItems, Pop_SamsaraReserve, Pop_Intro, Pop_BattleSpeed, Pop_Event, Pop_WeaponPreset,
            Pop_Option, Pop_EssenceRefund, Pop_EliteTicketBuy, Pop_PaymentReward, Pop_EssenceRefundResult, Pop_OfflineModeReward,
            Pop_Quest, Pop_MailBox, Pop_NotEnoughJewel, Pop_Ranking, Pop_Rewards, Pop_RewardSingle, Pop_SpecialPackDetail,
            Pop_HunterPackDetail, Pop_HunterPackConfirmSingle, Pop_PassivePackConfirm, Pop_ItemBoxDetail, Pop_CoinPackConfirm,
            Pop_HelldomDetail, Pop_DunDropTicketBuy, Pop_DunTicketBuy, Pop_PvpTicketBuy, Pop_Present, Pop_ChatUserInformation,
            Pop_Cheat, Pop_LangSelect);
        AddGame(UIOpt.Blind | PopAni, Pop_PvpResultWin, Pop_PvpDraw, Pop_PvpDefeat);
        AddGame(UIOpt.Blind, Pop_Notice);
        AddGame(CloseEx, Pop_Chatting);
        // HideBack makes it a view: as it opens, the canvas hides the active screens that lack
        // Const.
        AddGame(HideBack, Pop_SamsaraResult);
        AddGame(PopAni, Pop_NoticeAlert, Pop_NoticeSlideBar);
        AddGame(PopAni | FixedLayer, Pop_NoticeBox, Pop_NoticeDeadLock);
        // Entered by itself because AddGame passes no model kind; left to the loop, it would have
        // none.
        AddInfo(Pan_Hunters, "Game/Pan_Hunters", modelKind: UIModelKind.Hunters);

        // All others have no options: buttons of their own lead out of them.
        for (var id = GameLoading; id < Max; id++)
            if (!defMap.ContainsKey(id)) AddGame(None, id);
    }

    void AddGame(UIOpt option, params ReadOnlySpan<UIID> ids)
    {
        // Pop_Quest becomes "Game/Pop_Quest", so renaming an id changes the template it looks for.
        // Pooling stays off: these screens are destroyed when they close.
        foreach (var id in ids) AddInfo(id, $"Game/{id}", option);
    }
}
