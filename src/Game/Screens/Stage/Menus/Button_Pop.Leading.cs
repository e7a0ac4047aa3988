/*
 * Decides where a click on one of the stage's buttons leads. The click handler calls Lead before
 * it flips IsClicked and tells the panel. Lead chooses by Btn_ID: the two submenus are toggled
 * through the panel, and the other kinds listed open a screen, some under a fading cover and some
 * only after a condition is met. Screens go through Open, which shows a message in place of one
 * that isn't built.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.UIID;
using ShopTab = LanternMarch.UIData.Shop.ShopKind;

namespace LanternMarch.UIStage;

public sealed partial class Button_Pop
{
    const float FADE_TIME = 0.8f;
    const float SecondsBetweenRefusals = 3;

    static UserDataCore Record => UserDataMan.data;

    void Lead()
    {
        // A kind without a case does nothing here. ETC_FOLD is one: the panel's OnClick, which
        // runs after Lead, moves the drawer.
        switch (Btn_ID)
        {
            case BTN_POPS.SUB_CONTENTS: _pan_stage?.ClickSubContents(); break;
            case BTN_POPS.BATTLE_CONTENTS: _pan_stage?.ClickBattleContents(); break;

            case BTN_POPS.NONE: Log.to.W("this Button has no Type"); break;

            case BTN_POPS.HUNTER: FadeTo(Pan_Hunters); break;
            case BTN_POPS.SAMSARA: GoToGate(); break;
            case BTN_POPS.INVENTORY: Open(Pop_Inventory); break;
            case BTN_POPS.TEAM_SETTINGS: Open(Pop_TeamSetting); break;
            case BTN_POPS.PVP when Record.teamInfo.HasTeamName(): FadeTo(Pan_Pvp); break;
            case BTN_POPS.RANKING when Record.teamInfo.HasTeamName(): Open(Pop_Ranking); break;
            // Reached only while the team has no name, since the guarded cases above are tried
            // first.
            case BTN_POPS.PVP or BTN_POPS.RANKING: Open(Pop_TeamName); break;
            case BTN_POPS.DUNGEON_SEARCH: FadeTo(Pan_DungeonExploration); break;

            case BTN_POPS.SHOP: FadeTo(Pop_Shop); break;
            case BTN_POPS.JEWEL_SHOP: GoShopping(ShopTab.jewel, "jewel"); break;
            case BTN_POPS.SOUL_SHOP: GoShopping(ShopTab.passive, "soul"); break;
            case BTN_POPS.ESSENCE_SHOP: GoShopping(ShopTab.special, "essence"); break;

            case BTN_POPS.TEAM: Open(Pop_TeamInfo); break;
            case BTN_POPS.EVENT: Open(Pop_Event); break;
            case BTN_POPS.QUEST: Open(Pop_Quest); break;
            case BTN_POPS.MAIL: Open(Pop_MailBox); break;
            case BTN_POPS.SLEEPMODE: FadeTo(Pop_PowerSaving); break;
            case BTN_POPS.OPTION: Open(Pop_Option); break;
            case BTN_POPS.CHEAT: Open(Pop_Cheat); break;
        }
    }

    /// <summary>The counter of a currency leads to the shop once that is unlocked. Before, it says what the currency is for.</summary>
    static void GoShopping(ShopTab tab, string currency)
    {
        const Unlock.UnlockID shop = Unlock.UnlockID.shop;
        // The tab goes along as the opening parameter, so that the shop knows which counter was
        // pressed.
        if (UnlockMan.In.IsUnlocked(shop)) FadeTo(Pop_Shop, new UIData.Shop.OpenData(tab));
        else ShortMsg.Show(Kit.WhatFor(currency)!);
    }

    static void GoToGate()
    {
        if (Record.stageInfo.IsSamPossibleStage(0)) Open(Pop_Samsara);
        else Cooler.TryAction(SecondsBetweenRefusals, nameof(GoToGate), () =>
            Pop_NoticeAlert.Open(Kit.Say(1000230, Record.stageInfo.GetSamsaraPossibleStage())));
    }

    /// <summary>Opens a screen at once, under a dark cover that fades out.</summary>
    static void FadeTo(UIID screen, object? param = null)
    {
        // The same check as in Open: without it, the cover would darken the field although only a
        // message appears.
        if (screen.IsBuilt()) UIFader.FadeOnce(isIn: true, new Colour(0, 0, 0), FADE_TIME).Ease(Ease.OutCubic);
        Open(screen, param);
    }

    static void Open(UIID screen, object? param = null)
    {
        // The callers needn't check whether a screen exists; they all end here.
        if (screen.IsBuilt()) screen.Open(param);
        else ShortMsg.Show(Kit.Say("The road there isn't finished yet.", "그리로 가는 길은 아직 닦는 중입니다."));
    }
}
