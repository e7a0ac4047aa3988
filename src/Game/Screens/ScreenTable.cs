/*
 * Ties screen ids to the classes that build them, and lists the overlays, pooled parts and view
 * models that go with them. A template pairs a resource name with a function that puts the
 * component on an object: screens are named by their UIID, overlays by their own RESOURCE_PATH,
 * pooled parts by their pool. Enter is the way in: it hands the three lists of templates to
 * ResourceMan, then adds the view models to UIDataMan and has their instances created. The class
 * keeps no state, since the lists are built anew whenever they are read.
 */
using LanternMarch.UI;
using LanternMarch.UIBoxes;
using LanternMarch.UIData;
using LanternMarch.UIDun;
using LanternMarch.UIHunters;
using LanternMarch.UIPvp;
using LanternMarch.UISamsara;
using LanternMarch.UIShop;
using LanternMarch.UIStage;
using LanternMarch.UITeam;
using LanternMarch.UITheme;
using LanternMarch.UITickets;

namespace LanternMarch;

/// <summary>Which class stands behind each screen, and which view models there are. Whoever writes a screen enters it here.</summary>
public static class ScreenTable
{
    /// <summary>
    /// The id, not the class name, decides the resource name, so the two may differ, as with
    /// Pop_HelldomDetail and HoldomDeatil. One class may also stand behind several ids: Pop_Rewards
    /// and Pop_RewardSingle both build a Pop_Reward, which chooses its look from the list it is
    /// given. Names such as UIShop.Shop and UIStage.FeverFx carry their namespace because UIData
    /// has a type of the same name and is imported here too, so the bare name would be ambiguous
    /// and not compile.
    /// </summary>
    static Template[] Screens =>
    [
        Screen<Blind>(UIID.Blind),
        Screen<GameLoading>(UIID.GameLoading),
        Screen<DungeonExploration>(UIID.Pan_DungeonExploration),
        Screen<Pan_Hunters>(UIID.Pan_Hunters),
        Screen<Pan_Loading>(UIID.Pan_Loading),
        Screen<Pan_MainMenu>(UIID.Pan_MainMenu),
        Screen<Pan_Pvp>(UIID.Pan_Pvp),
        Screen<Pan_Stage>(UIID.Pan_Stage),
        Screen<Pan_ThemeSelect>(UIID.Pan_ThemeSelect),
        Screen<Pan_StageDun>(UIID.Pan_StageDun),
        Screen<Pan_StagePvp>(UIID.Pan_StagePvp),
        Screen<PopAccount>(UIID.Pop_Account),
        Screen<Pop_BattleSpeed>(UIID.Pop_BattleSpeed),
        Screen<UserInfromation>(UIID.Pop_ChatUserInformation),
        Screen<Chatting>(UIID.Pop_Chatting),
        Screen<UICheat.Pop_Cheat>(UIID.Pop_Cheat),
        Screen<CoinConfirm>(UIID.Pop_CoinPackConfirm),
        Screen<PopEssenceRefund>(UIID.Pop_EssenceRefund),
        Screen<PopEssenceRefundResult>(UIID.Pop_EssenceRefundResult),
        Screen<UITickets.DunDropTicketBuy>(UIID.Pop_DunDropTicketBuy),
        Screen<UITickets.DunTicketBuy>(UIID.Pop_DunTicketBuy),
        Screen<Pop_EliteDungeonTicketBuy>(UIID.Pop_EliteTicketBuy),
        Screen<DungeonContinue>(UIID.Pop_DunContinue),
        Screen<DungeonFail>(UIID.Pop_DunFail),
        Screen<DunReady>(UIID.Pop_DunReady),
        Screen<UIEvent.Pop_Event>(UIID.Pop_Event),
        Screen<DungeonResultSuccess>(UIID.Pop_DunSuccess),
        Screen<UIStage.FeverFx>(UIID.Pop_FeverFx),
        Screen<Pop_GetItems>(UIID.Pop_GetItems),
        Screen<Pop_GuideQuest>(UIID.Pop_GuideQuest),
        Screen<HoldomDeatil>(UIID.Pop_HelldomDetail),
        Screen<UIStage.HunterAppear>(UIID.Pop_HunterAppear),
        Screen<UIShop.HunterBuyConfirm>(UIID.Pop_HunterBuyConfirm),
        Screen<UIShop.HunterPackConfirmSingle>(UIID.Pop_HunterPackConfirmSingle),
        Screen<HunterPackageDetail>(UIID.Pop_HunterPackDetail),
        Screen<Pop_Intro>(UIID.Pop_Intro),
        Screen<Pop_Inventory>(UIID.Pop_Inventory),
        Screen<Pop_InventoryLoading>(UIID.Pop_InventoryLoading),
        Screen<UIShop.ItemBoxDetail>(UIID.Pop_ItemBoxDetail),
        Screen<Pop_LangSelect>(UIID.Pop_LangSelect),
        Screen<UIMailBox>(UIID.Pop_MailBox),
        Screen<Pop_NotEnoughJewel>(UIID.Pop_NotEnoughJewel),
        Screen<Pop_NoticeAlert>(UIID.Pop_NoticeAlert),
        Screen<Pop_NoticeBox>(UIID.Pop_NoticeBox),
        Screen<Pop_NoticeDeadLock>(UIID.Pop_NoticeDeadLock),
        Screen<Pop_NoticeSlideBar>(UIID.Pop_NoticeSlideBar),
        Screen<OfflineModeReward>(UIID.Pop_OfflineModeReward),
        Screen<UI_Option>(UIID.Pop_Option),
        Screen<PassivePackConfirm>(UIID.Pop_PassivePackConfirm),
        Screen<UIEvent.PopPaymentReward>(UIID.Pop_PaymentReward),
        Screen<UIStage.PowerSaving>(UIID.Pop_PowerSaving),
        Screen<Pop_PvpDefeat>(UIID.Pop_PvpDefeat),
        Screen<Pop_PvpDraw>(UIID.Pop_PvpDraw),
        Screen<PVPReady>(UIID.Pop_PVPReady),
        Screen<Pop_PvpResultWin>(UIID.Pop_PvpResultWin),
        Screen<UITickets.PvpTicketBuy>(UIID.Pop_PvpTicketBuy),
        Screen<PopPresent>(UIID.Pop_Present),
        Screen<UIQuest.Quest>(UIID.Pop_Quest),
        Screen<WeeklyRanking>(UIID.Pop_Ranking),
        Screen<Pop_Reward>(UIID.Pop_Rewards),
        Screen<Pop_Reward>(UIID.Pop_RewardSingle),
        Screen<Pop_Samsara>(UIID.Pop_Samsara),
        Screen<Pop_SamsaraDisplay>(UIID.Pop_SamsaraDisplay),
        Screen<Pop_SamsaraReserve>(UIID.Pop_SamsaraReserve),
        Screen<Pop_SamsaraResult>(UIID.Pop_SamsaraResult),
        Screen<UIShop.Shop>(UIID.Pop_Shop),
        Screen<ShopItemRecept>(UIID.Pop_ShopItemRecept),
        Screen<UIShop.SpecialPackDetail>(UIID.Pop_SpecialPackDetail),
        Screen<Popup_TeamEmblem>(UIID.Pop_TeamEmblem),
        Screen<Pop_TeamInfo>(UIID.Pop_TeamInfo),
        Screen<PopNameSetting>(UIID.Pop_TeamName),
        Screen<Popup_TeamNameConfirm>(UIID.Pop_TeamNameConfirm),
        Screen<Popup_TeamNameInput>(UIID.Pop_TeamNameInput),
        Screen<Popup_TeamSetting>(UIID.Pop_TeamSetting),
        Screen<Pop_TeamSettingDun>(UIID.Pop_TeamSettingDun),
        Screen<Pop_TeamSettingPvp>(UIID.Pop_TeamSettingPvp),
        Screen<Pop_TeamSettingTheme>(UIID.Pop_TeamSettingTheme),
        Screen<Pop_ThemeInfo>(UIID.Pop_ThemeInfo),
        Screen<PopUpdate>(UIID.Pop_Update),
        Screen<Pop_WeaponGradeUp>(UIID.Pop_WeaponGradeUp),
        Screen<PopWeaponPreset>(UIID.Pop_WeaponPreset),
        Screen<Pop_WeaponTranscend>(UIID.Pop_WeaponTranscend),
    ];

    /// <summary>
    /// Only enters the types; the instances are made afterwards by CreateInstanceAll in Enter. A
    /// screen and its model are entered separately: Pop_SamsaraResult stands among the screens,
    /// while the SamsaraResult model it follows is added here. A tab within a screen can have a
    /// model without a line among the screens, as HelldomPack does for the shop's first tab. The
    /// prefix UIData keeps models such as DunTicketBuy apart from the screen classes of the same
    /// name.
    /// </summary>
    static void AddViewModels(UIDataMan models)
    {
        models.Add<AchievementQuest>();
        models.Add<UIData.AlivePackage>();
        models.Add<AttendanceReward>();
        models.Add<ChallengeQuest>();
        models.Add<CoinPack>();
        models.Add<CoinPackConfirm>();
        models.Add<UIData.DunDropTicketBuy>();
        models.Add<UIData.DunTicketBuy>();
        models.Add<EliteDungeonTicketBuy>();
        models.Add<DailyQuest>();
        models.Add<DunContinue>();
        models.Add<DunFail>();
        models.Add<DungeonExpedition>();
        models.Add<DunSuccess>();
        models.Add<EssenceRefund>();
        models.Add<Event>();
        models.Add<UIData.FeverFx>();
        models.Add<HelldomPack>();
        models.Add<HelldomPackDetail>();
        models.Add<UIData.HunterAppear>();
        models.Add<UIData.HunterBuyConfirm>();
        models.Add<HunterInfo>();
        models.Add<HunterPack>();
        models.Add<UIData.HunterPackConfirmSingle>();
        models.Add<HunterPackDetail>();
        models.Add<UIData.ItemBoxDetail>();
        models.Add<JewelPack>();
        models.Add<MailBox>();
        models.Add<MailBoxNotice>();
        models.Add<OfflineMode>();
        models.Add<PaybackReward>();
        models.Add<PaybackRewardPop>();
        models.Add<UIData.PowerSaving>();
        models.Add<PvpReady>();
        models.Add<UIData.PvpTicketBuy>();
        models.Add<UIData.Present>();
        models.Add<SamsaraResult>();
        models.Add<UIData.Shop>();
        models.Add<ShopBoxOpen>();
        models.Add<SpecialPack>();
        models.Add<UIData.SpecialPackDetail>();
        models.Add<WeaponPreset>();
    }

    /// <summary>
    /// The title lies below all screens, the others above them, the topmost last, so that a dialog can always be answered.
    /// </summary>
    static Template[] Overlays =>
    [
        Background<Title>(), Overlay<Fader>(1), Overlay<UIFader>(2), Overlay<Disconnected>(3), Overlay<WebLoading>(4), Overlay<ShortMsg>(5),
        Overlay<PopupMsg>(6),
    ];

    /// <summary>Parts of screens that come and go, by the names of their pools.</summary>
    static Template[] Pooled =>
    [
        new(Constant.POOL_OBJECT.UI_ASSETTEXT, static o => o.Add<UI_AssetText>()),
        new(Constant.POOL_OBJECT.UI_LEVEL_UP, static o => o.Add<UI_Level_Up>()),
        new(Constant.POOL_OBJECT.UI_SOUL_COIN, static o => o.Add<UI_Soul_Coin>()),
    ];

    /// <summary>Registers all of these in the running game.</summary>
    internal static void Enter()
    {
        // Screens, overlays and pooled parts go in as one array in a single call. Each of the
        // three properties is read just once here, so no template is built twice.
        ResourceMan.In.LoadAllPrefabs([.. Screens, .. Overlays, .. Pooled]);
        AddViewModels(UIDataMan.In);
        // Comes after AddViewModels, since the models must be entered before their instances can
        // be made.
        UIDataMan.In.CreateInstanceAll(forceReload: false);
    }

    /// <summary>A screen's template. A program with screens of its own, like the workshop, gives them to ResourceMan itself.</summary>
    public static Template Screen<T>(UIID id) where T : UIObject, new() =>
        new($"{UICanvas.RESOURCE_ROOT}/{UIDef.GetName(id)}", static o => o.Add<T>().Fill());

    // The order begins at 1000, since screens may lie on the last layer, too, and their parts have orders of their own.
    static Template Overlay<T>(int place) where T : Overlay<T>, new() => Overlay<T>(Layers.Names[^1], 1000 + place);

    /// <summary>
    /// Takes the default UI layer and an order of -1000 where the overlays take the last layer and
    /// orders above 1000. Both values matter: raising either could bring the title in front of
    /// screens.
    /// </summary>
    static Template Background<T>() where T : Overlay<T>, new() => Overlay<T>(SortingLayerBase.DEFAULT_UI_SORTINGLAYER, -1000);

    /// <summary>
    /// Both kinds of overlay end here, with different layers and orders: Title gets -1000 on the
    /// default UI layer, PopupMsg 1000 + 6 = 1006 on the last one. RESOURCE_PATH belongs to the
    /// generic class closed over T, so it is read for each overlay type separately. It needs the
    /// prefix UI, because the bare name Overlay would mean the methods of this class. Unlike the
    /// other builders, this lambda can't be static, as it captures layer and order.
    /// </summary>
    static Template Overlay<T>(string layer, int order) where T : Overlay<T>, new() => new(UI.Overlay<T>.RESOURCE_PATH, o =>
    {
        // The canvas goes on before the component, so that its layer and order are already set
        // when T is added.
        o.Add<Canvas>(c => (c.Layer, c.Order) = (layer, order));
        o.Add<T>();
    });
}
