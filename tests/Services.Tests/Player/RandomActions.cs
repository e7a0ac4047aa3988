/*
 * Offers a table of named actions, of which DoAny picks one, runs it and returns its name for the
 * caller's report. Some actions go through requests, others change the player's record directly
 * and then report it, as the game does while it is played. Most helpers first check whether the
 * action is possible, and others leave the refusal to the game. Every choice comes from the one
 * dice, so the same seed and the same state lead to the same actions.
 */
using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>All that a player can do, one at random at a time. What he can't do now does nothing.</summary>
sealed class RandomActions(Random dice)
{
    static UserDataCore Record => UserDataMan.data;
    static Logic_Network Requests => Logic_Network.In;

    /// <summary>Does something, and gives its name.</summary>
    internal string DoAny()
    {
        (string name, Action act)[] all =
        [
            ("win stages", () => March(dice.Next(1, 30))),
            ("win many stages", () => March(dice.Next(1, 300))),
            ("lose a stage", () => Record.stageInfo.MoveStage(Record.stageInfo.stage - 1)),
            ("raise a hunter", RaiseHunter),
            ("raise a rebirth level", () => Requests.RequestHunterSamsaraGradeUp(Hunter())),
            ("learn a skill", () => Requests.RequestSkillLevelUp(Pick(Skill.GetSkills(Fighter())))),
            ("take essence back", () => Client.In.EssenceRefund(Fighter())),
            ("raise a weapon", () => Requests.RequestWeaponUpgrade(OwnWeapon())),
            ("raise a weapon to the top", () => RaiseWeapon(OwnWeapon())),
            ("transcend a weapon", () => Requests.RequestWeaponTranscend(OwnWeapon())),
            ("equip a weapon", () => Logic_Weapon.WeaponEquip(OwnWeapon())),
            ("save a set", SavePreset),
            ("load a set", () => Requests.RequestWeaponPresetLoad(Pick(Enum.GetNames<WPresets.Kind>()))),
            ("line up", () => Requests.RequestTeamSetting(Pick(Enum.GetNames<HPresets.Kind>()), [Fighter()])),
            ("name the team", () => Requests.RequestTeamNameChange(Pick(["Ember", "Wick", "", "A name that is too long"]), null)),
            ("wear an emblem", () => Requests.RequestEmblemChange(Pick([.. Emblem.Db.data.Keys.Where(EmblemMan.In.HasEmblem)]))),
            ("set out for a hell", () => Requests.RequestThemeStart(Pick([.. Themes.Db.data.Keys]))),
            ("be reborn", () => Logic_Samsara.In.DoSamsara(dice.Next(2) == 0 ? SAMSARA_KIND.x1 : SAMSARA_KIND.x2, isReserved: false)),
            ("be reborn as reserved", () => Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: Record.asset.samReserve > 0)),
            ("open boxes", () => Open(Pick([.. Record.boxes.Keys]))),
            ("open all boxes", () => Open(null)),
            ("buy something", Buy),
            ("buy something", Buy),
            ("pay in cash", PayCash),
            ("buy tickets", BuyTickets),
            ("draw the dungeon's rewards", () => Client.In.DunReward()?.AddWaiter(null, isModal: true)),
            ("clear the dungeon", () => Requests.RequestDunResult(Record.dungeon.GetNextLv())),
            ("go on in the dungeon", () => Requests.RequestDunEnter(relay: true, () => { })),
            ("fight a duel", FightDuel),
            ("take the day's gift", () => Client.In.ClaimGift(Kind.dailyLogin)),
            ("take a present", () => Client.In.ClaimGift(Kind.present, new Present.Param { s = dice.Next(2) == 0 ? null : TimeSvr.NowJs })),
            ("fetch letters", () => MailMan.In.SyncIfNeeded()),
            ("take a letter", TakeLetter),
            ("take all letters", () => MailMan.In.ReceiveAll()),
            ("claim a quest", () => QuestMan.In.ClaimSingleReward(Pick([.. Quest.Db.data.Keys]))),
            ("claim quests", () => QuestMan.In.ClaimAll(Pick(Enum.GetValues<Quest.QuestKind>()))),
            ("kill", () => CondiMan.BroadCast(ConditionKind.kill, 0, null, CondiInfo.ValueType.add, dice.Next(50))),
            ("use a boost", UseBoost),
            ("be paid twice for an absence", BePaidTwice),
        ];
        // Arguments are drawn inside the chosen action only, so the others use up no dice. An
        // entry that stands twice, such as buying, comes up twice as often.
        var (name, act) = Pick(all);
        act();
        return name;
    }

    /// <summary>
    /// Moves on stage by stage, but reports only a new record. With maxStage 12 and the player at
    /// 10, two stages report nothing, while five reach 15 and report the way from 12 to 15.
    /// </summary>
    void March(int stages)
    {
        var before = Record.stageInfo.maxStage;
        for (; stages > 0; stages--) Record.stageInfo.MoveStage(Record.stageInfo.stage + 1);
        Record.stageInfo.AddSoul(dice.Next(100_000));
        var now = Record.stageInfo.stage;
        if (now <= before) return;
        CondiMan.BroadCast(ConditionKind.stage, 1, Record.stageInfo.theme, CondiInfo.ValueType.cur, now);
        var code = ItemBoxDrop.MakeDropCode(Record.stageInfo.theme, before, now);
        // There is a callback only where a drop code was made, since only then is there a drop to
        // wait for.
        Client.In.StageClear(now, now, code, code == null ? null : (_, _, _) => { });
    }

    /// <summary>
    /// Changes levels in the record alone, without a request. The team has to be told afterwards,
    /// or it would go on with the hunter's old strength.
    /// </summary>
    void RaiseHunter()
    {
        var hunter = Hunter();
        Record.stageInfo.UseSoul(10);
        Record.hunters.AddSoulLv(hunter, dice.Next(1, 9));
        Logic_UserTeam.In.ChangedActorData(hunter);
    }

    static void RaiseWeapon(string weapon)
    {
        // Asks only if at least one level can be paid for.
        if (Logic_Weapon.GetInfoToPossibleLvUp(weapon).upCnt > 0) Requests.RequestWeaponUpgrades(weapon);
    }

    /// <summary>
    /// The last kind is left out of the choice. The set saved is what the hunters wear at this
    /// moment.
    /// </summary>
    void SavePreset() => Client.In.WeaponPresetSave(
        Pick(Enum.GetValues<WPresets.Kind>().SkipLast(1).ToArray()),
        new() { alias = Pick(["", "Storm"]), weapons = Record.hunters.GetEquipList() });

    /// <summary>
    /// No box means all of them. The check for an empty stock comes first, because Pick would then
    /// give null, which would ask for all boxes instead of one. The upper end of Next is exclusive,
    /// so the + 1 lets him open his whole stock at once.
    /// </summary>
    void Open(string? box)
    {
        if (Record.boxes.Count > 0) Requests.RequestOpenItem(box, box == null ? null : dice.Next(1, Record.boxes[box] + 1), null);
    }

    void Buy()
    {
        // Only products that need no payment in cash and aren't locked now. Boxes and other goods
        // have separate requests.
        var product = Pick([.. Shop.Db.data.Values.Where(row => !row.NeedIAP() && ShopLocks.IsBuyable(Record, row, TimeSvr.NowJs))]);
        if (product.buyKind == BuyKind.itemBox) Requests.RequestBuyBox(product.id);
        else Requests.RequestBuyStuff(product.id);
    }

    void PayCash()
    {
        var product = Pick([.. Shop.Db.data.Values.Where(row => row.NeedIAP() && ShopLocks.IsBuyable(Record, row, TimeSvr.NowJs))]);
        // There are just 30 transaction names, so some come again in a long run, and the delivery
        // of a known transaction is tried too.
        Client.In.Deliver(product.id, new() { transaction = $"t{dice.Next(30)}", payId = "p" });
    }

    void BuyTickets()
    {
        var kind = Pick([TicketKind.elite, TicketKind.pvp, TicketKind.dun, TicketKind.dundrop]);
        var ticket = Record.tickets[kind];
        var canPay = Record.asset.CheckEnough(AssetKind.jewel, ticket.CalcBuyPrice(1, TimeSvr.NowJs));
        // A limit of 0 means none. With a limit of 3 and a bc of 3 he asks for nothing.
        if (canPay && (ticket.tbl.buyCountLimit == 0 || ticket.bc < ticket.tbl.buyCountLimit))
            Requests.RequestBuyTicket(kind.ToString(), 1);
    }

    void FightDuel()
    {
        // A result is sent only for a duel that was really entered.
        if (Requests.RequestPvpEnter()) Requests.RequestPvpResult(Pick(Enum.GetNames<PvpResultType>()), () => { });
    }

    void TakeLetter()
    {
        // If no letter can be claimed, FirstOrDefault gives an empty pair whose Key is null, and
        // the pattern doesn't match.
        if (MailMan.In.GetMails().FirstOrDefault(mail => mail.Value.CanClaim()).Key is { } id) MailMan.In.ClaimReward(id);
    }

    static void BePaidTwice()
    {
        // Asks for the price of the dearest band, so that he can pay whichever band his absence
        // falls into.
        if (Record.asset.CheckEnough(AssetKind.jewel, OfflineMode.Db.data.Max(band => band.cost))) Logic_OfflineMode.In.TakeOfflineReward2X();
    }

    static void UseBoost()
    {
        // The boost is taken from the record first, and the request then reports the same 7. If
        // the record has too few, nothing is sent, and both sides stay equal.
        if (Record.tasset.Use(nameof(TAssetKind.spd2x), 7))
            Requests.RequestConsumeTAsset(new() { [nameof(TAssetKind.spd2x)] = 7 }, sync: false);
    }

    /// <summary>
    /// Any hunter he owns, while Fighter gives only those who fight, as skills and line-ups need.
    /// </summary>
    string Hunter() => Pick([.. Record.hunters.OwnHunters]);
    string Fighter() => Pick(Record.hunters.MakeOwnHunterList(combatOnly: true));
    string OwnWeapon() => Pick([.. Record.weapons.Keys]);

    /// <summary>
    /// Gives null or the type's default for an empty list instead of throwing, so an action may be
    /// called with null when there is nothing to choose from.
    /// </summary>
    T Pick<T>(IReadOnlyList<T> all) => all.Count == 0 ? default! : all[dice.Next(all.Count)];
}
