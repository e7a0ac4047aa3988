/*
 * Makes a page for each combination of a built screen, a player and a look. All yields names with
 * actions, and a page is built when its action is called. Open then connects the player, sets a
 * place behind the screen, makes the canvas, opens the screen with the argument from OpenedWith
 * and presses what the look asks for. Steps share the current player in UserDataMan, so connecting
 * comes first.
 */
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>Every screen that is built, opened by its id over a field: by a new player, by one on his way, and by one who owns everything.</summary>
static class ScreenPages
{
    /// <summary>
    /// The name joins id, player and look: Pop_GetItems for the owner begins with
    /// Pop_GetItems_owner, and the player on his way adds nothing. A screen for which Looks gives
    /// no look gets no page. The query is lazy and runs anew each time it is walked.
    /// </summary>
    internal static IEnumerable<(string Name, Action Build)> All =>
        from id in Enum.GetValues<UIID>()
        where id.IsBuilt() && id != UIID.Blind
        from player in Players.All
        from look in Looks.Of(id)
        select ($"{id}{player.Suffix}{look.Name}", (Action)(() => Open(id, player.Connect, look.Press)));

    /// <summary>
    /// Each action keeps its own id, player and look, so pages can be opened in any order.
    /// </summary>
    static void Open(UIID id, Action connectPlayer, Action press)
    {
        // Replaces the player of the page before. What follows reads his record, and so do several
        // arms of OpenedWith.
        connectPlayer();
        // Counted back from the present, so the result shows the same span of 53 hours whenever
        // the page is opened.
        var daysAgo = ConvertJsTime.ToJsTime(Time.UtcNow.AddHours(-53));
        // Set for each screen, whether it shows the result or not. The rank is one below the
        // player's present one, so that there is a difference to show.
        UIData.SamsaraResult.In.SetBackupData(new(SAMSARA_KIND.x1, 137, UserDataMan.data.stageInfo.GetTeamRank() - 1, daysAgo, 299.34));
        PlacePage.Build(Place.Get("dosan"), Place.Get("dosan").Variants[0]);
        // The canvas has to exist before a screen is opened on it.
        UICanvas.Make();
        // The argument is worked out before the screen opens, and that can have effects of its
        // own: Pop_SamsaraReserve first opens Pop_Samsara and receives it, and Unpack adds rewards
        // to the player. Screens without an arm there are opened with null.
        id.Open(OpenedWith(id));
        // Last, because a look presses parts of the screen that has just opened.
        press();
    }

    /// <summary>What a screen needs to be told as it opens.</summary>
    internal static object? OpenedWith(UIID id) => id switch
    {
        UIID.Pan_Loading => Loading.LOADING_TYPE.DYNAMIC_GAUGE,
        UIID.Pop_NoticeBox or UIID.Pop_InventoryLoading => "000103",
        UIID.Pop_NoticeAlert => Kit.Say(1000230, 100),
        UIID.Pop_NoticeDeadLock => Kit.Say(31000),
        UIID.Pop_NoticeSlideBar => Kit.Say(31020),
        UIID.Pop_WeaponGradeUp or UIID.Pop_WeaponTranscend => "DK0100",
        UIID.Pop_EssenceRefund => new UIData.EssenceRefund.GetDataSet("darkKnight"),
        UIID.Pop_EssenceRefundResult => new BigNum(815),
        UIID.Pop_GetItems => Unpack("000104", 40),
        UIID.Pop_SpecialPackDetail => new UIData.SpecialPackDetail.GetDataSet("special_start"),
        UIID.Pop_HunterPackDetail => new UIData.HunterPackDetail.GetDataSet("join_RS_armed"),
        UIID.Pop_HunterPackConfirmSingle => new UIData.HunterPackConfirmSingle.GetDataSet("join_GM"),
        UIID.Pop_HunterBuyConfirm => new UIData.HunterBuyConfirm.GetDataSet("gumiho"),
        UIID.Pop_PassivePackConfirm => "blessing_attack",
        UIID.Pop_ItemBoxDetail => new UIData.ItemBoxDetail.GetDataSet("000104"),
        UIID.Pop_PaymentReward => new UIData.PaybackRewardPop.GetDataSet("payback30000", 30_000),
        UIID.Pop_CoinPackConfirm => new UIData.CoinPackConfirm.GetDataSet("urn"),
        UIID.Pop_ShopItemRecept => new UIData.ShopBoxOpen.OpenData("lottery_bone10", Unpack("lottery_bone10", 1)),
        UIID.Pop_HelldomDetail => new UIData.HelldomPackDetail.GetDataSet("lottery_jewel"),
        UIID.Pop_DunContinue => new UIData.DunContinue.GetDataSet("132", Kit.Say(Tables.Actor.Get("132")!.nameLangID), 0.4567f),
        UIID.Pop_DunSuccess => new DunSpoils(
            [new() { weapon = "DK0300", count = 2 }, new() { weapon = "EX0201", count = 1 }, new() { weapon = "AS0400", count = 3 }],
            "000103", 1651),
        UIID.Pop_PVPReady => new UIData.PvpReady.OpenData("001", UserDataMan.data.teamInfo.curTitle, "012", "달빛을따라걷는사람들의밤"),
        UIID.Pop_FeverFx => new UIData.FeverFx.OpenData("darkKnight"),
        UIID.Pop_HunterAppear => new UIData.HunterAppear.GetDataSet("exorcist"),
        UIID.Pop_OfflineModeReward => new OfflineReward(9 * 3600, 60, 137, 212, 75, new BigNum(61.4, "b"), new() { ["000103"] = 14 }),
        UIID.Pop_SamsaraDisplay => false,
        UIID.Pop_SamsaraReserve => UIID.Pop_Samsara.Open(),
        UIID.Pop_TeamSettingTheme => "hanbing",
        // This hell has the longest text.
        UIID.Pop_ThemeInfo => "pungdo",
        UIID.Pop_TeamNameConfirm => "달빛을따라걷는사람들의밤",
        UIID.Pop_ChatUserInformation => new UserInfromation.UserInfo("", "046", UserDataMan.data.teamInfo.curTitle),
        UIID.Pop_RewardSingle => UIItemInfo.ConvFromRewardBox(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 30)),
        UIID.Pop_Rewards => UIItemInfo.ConvFromPreviewBox(new PreviewBox().CollectContentInfos(Gift.DailyLogin.MakeRewardId(6), 100)),
        _ => null,
    };

    /// <summary>What the player has just got out of boxes.</summary>
    static RewardBox Unpack(string box, int count)
    {
        // The contents are chosen with the player's own combat hunters in mind, so different
        // players may get different rewards from the same box.
        var rewards = RewardBox.NewUnpack(box, count, UserDataMan.data.hunters.MakeOwnHunterList(combatOnly: true));
        // The rewards also go into the current record, so what the popup lists agrees with what
        // the player owns. Each call adds them again.
        rewards.ToUserData(UserDataMan.data, TimeSvr.NowJs);
        return rewards;
    }
}
