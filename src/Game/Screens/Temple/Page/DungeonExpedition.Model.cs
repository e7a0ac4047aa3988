/*
 * Gathers into one Data object what the temple's page shows and what its buttons call. SetData
 * fills it from the player's record, the floor chosen in Logic_GameDun and the boss theme in the
 * local cache. Choosing a floor and drawing spoils call RefreshUI, while the ticket and team
 * events go through PushSoon. A draw has two halves: DropReset sends the request and raises
 * isDrawing, and OnDunReward lowers it once the answer is there.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>The preparation of a fight in the temple: its spoils, floor, boss and team.</summary>
public sealed class DungeonExpedition : UIDataBase<DungeonExpedition, DungeonExpedition.Data>
{
    const int Somebody = 1012360;

    public sealed record WeaponSlot(Sprite? weapon, int grade, Sprite? hunter, int count);

    public sealed class Data : IUIData
    {
        public string bossName = "";
        public bool hasReward;

        /// <summary>The floor that is shown, and the highest that may be chosen.</summary>
        public int lv, maxLv;
        public Action<int> selectLv = _ => { };

        public int minStone, maxStone;
        public List<WeaponSlot> weapons = [];

        /// <summary>The ids of those who go.</summary>
        public List<string> hunters = [];

        public Action onTeamSetting = () => { }, onDropReset = () => { };
        public Action<int> onStart = _ => { };
        public int resetTicketCount, dunTicketCount;
        public Action onBuyReset = () => { }, onBuyDunTicket = () => { };

        /// <summary>The backend is still drawing new spoils. Until then, the old ones are shown.</summary>
        public bool isDrawing;
    }

    bool isDrawing;

    static UserDataCore Record => UserDataMan.data;
    static Logic_GameDun Temple => Logic_GameDun.In;

    protected override void OnOpenUI()
    {
        // A flag left over from an earlier opening would make DropReset refuse each new draw.
        isDrawing = false;
        Hear(EVENT.CHANGE_TICKET, PushSoon);
        Hear(EVENT.CHANGE_TEAMSETTING, PushSoon);
    }

    public override void SetData(object? param)
    {
        // Floor 0 means that none is chosen yet. Later refreshes find the player's choice here and
        // keep it.
        if (Temple.curLv == 0) Temple.curLv = Record.dungeon.GetNextLv();
        (Db.hasReward, Db.isDrawing) = (HasReward(), isDrawing);
        (Db.lv, Db.maxLv, Db.selectLv) = (Temple.curLv, Record.dungeon.GetNextLv(), SelectLv);
        // The name depends on both theme and floor, so a new draw or another floor can change it.
        // Without spoils a fixed text takes its place.
        Db.bossName = Db.hasReward ? Dun.GetBossName(LocalData.data.gameCache.dunTheme, Db.lv) ?? "" : StringTools.ToLang(Somebody);
        // Without rewards the old list stays in Db.weapons, so a reader has to look at hasReward
        // first.
        if (Db.hasReward) RewardDataToUISlotData(Db);
        // Matches just a pair: stones of [3, 5] give 3 and 5. For anything else, or a floor
        // without a row, the earlier numbers stay.
        if (Dun.Get(Db.lv) is { stones: [var fewest, var most] }) (Db.minStone, Db.maxStone) = (fewest, most);
        Db.hunters = Record.hPresets.GetPreset(HPresets.Kind.dun) ?? Record.hPresets.SetDefaultPreset(HPresets.Kind.dun);
        (Db.onTeamSetting, Db.onDropReset, Db.onStart) = (TeamSettingOpen, DropReset, StartDungeon);
        (Db.onBuyReset, Db.onBuyDunTicket) = (BuyReset, BuyTicket);
        (Db.resetTicketCount, Db.dunTicketCount) = (Count(TicketKind.dundrop), Count(TicketKind.dun));
    }

    public static bool HasReward() => Record.dungeon.rewards.Count > 0;

    static int Count(TicketKind kind) => Record.tickets[kind].CalcTotalCount(TimeSvr.NowJs);

    static void RewardDataToUISlotData(Data d) => d.weapons = Record.dungeon.rewards.ConvertAll(reward =>
    {
        var row = Tables.Weapon.Get(reward.weapon)!;
        return new WeaponSlot(Tables.Weapon.GetSprite(reward.weapon), row.grade, Actor.GetSpriteFace(row.hunter), reward.count);
    });

    void SelectLv(int lv)
    {
        // Takes the floor as it comes; the page's step buttons keep it between 1 and maxLv.
        Temple.curLv = lv;
        RefreshUI();
    }

    static void TeamSettingOpen() => UIID.Pop_TeamSettingDun.Open(HPresets.Kind.dun);

    /// <summary>Draws new spoils, and another boss with them.</summary>
    void DropReset()
    {
        // Leaves before anything has changed if a draw is under way or no request was sent.
        if (isDrawing || Client.In.DunReward() is not { } sent) return;
        isDrawing = true;
        // The theme changes before the answer arrives, so the refresh below can already name the
        // new boss beside the old spoils.
        LocalData.data.gameCache.dunTheme = Themes.GetRandomTheme()!;
        LocalData.data.SaveAll();
        sent.AddWaiter((_, _, _) => OnDunReward(), isModal: false);
        RefreshUI();
    }

    void OnDunReward()
    {
        // Must come before RefreshUI, which copies the flag into Db: the page's routines wait for
        // it to be false.
        isDrawing = false;
        RefreshUI();
        CondiMan.BroadCast(ConditionKind.dun, 3, null, CondiInfo.ValueType.add, 1);
    }

    static void StartDungeon(int lv)
    {
        // Says nothing while the answer to a cleared stage is awaited; missing spoils or a missing
        // ticket are logged instead.
        if (Logic_GameNormalPlay.In.isWaitingStageClearRes) return;
        if (!HasReward()) Log.UI.W("던전시작 실패 - 던전보상과 종류가 안골라졌음! ");
        else if (Count(TicketKind.dun) > 0) Temple.StartDungeonWithTryState(false);
        else Log.UI.W("던전시작 실패 - 티켓이 없음. ");
    }

    static void BuyReset() => UIID.Pop_DunDropTicketBuy.Open();
    static void BuyTicket() => UIID.Pop_DunTicketBuy.Open();
}
