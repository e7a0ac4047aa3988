/*
 * Holds a table of named operations on a record; Apply picks one by number and runs it. A single
 * Random, seeded with that number, chooses the operation and then its arguments, and the game's
 * own Rands gets the same seed, so the outcome hangs only on the number, the record and the time
 * handed in. Many operations may be refused or change nothing, for example when a draw costs more
 * than the record has. The ids they use fit the tables that RecordTest fills.
 */
using LanternMarch.UserData;

namespace LanternMarch.Tests;

/// <summary>Random changes that the game's rules can make to a record. The same number makes the same change again.</summary>
static class RandomOperations
{
    /// <summary>
    /// The time is handed in and not read from the clock, so that a repeated call can get the same
    /// one.
    /// </summary>
    delegate void Operation(UserDataCore record, Random random, long now);

    /// <summary>
    /// Fighters only, because RecordTest has weapon rows for no one else.
    /// </summary>
    static readonly string[] hunters = [.. Hunters.CollectAllHunters(combatOnly: true)];
    /// <summary>
    /// RecordTest has one product for each of these types, with the type's name as its id.
    /// </summary>
    static readonly string[] products = Enum.GetNames<ShopRecType>();

    /// <summary>
    /// A number chooses by position, so adding, removing or moving an entry changes what earlier
    /// numbers do, and so does another order of draws within an entry. The upper bound of Next is
    /// excluded: weapon adds 0 to 19 copies, and bigset adds powers of ten from 1 to 10 to the
    /// 39th. The preset's name has a Korean letter and quotation marks, which JSON must escape or
    /// carry. For altars and boxes, a and b are the rows of RecordTest's tables.
    /// </summary>
    static readonly (string name, Operation apply)[] operations =
    [
        ("hunter", (r, random, _) => r.hunters.AddHunterProcess(Pick(random, hunters), r.skills, r.weapons)),
        ("soul level", (r, random, _) => r.hunters.AddSoulLv(Pick(random, hunters), random.Next(9))),
        ("samsara level", (r, random, _) => r.hunters.AddSamsaraLv(Pick(random, hunters), 1)),
        ("refund", (r, random, _) => r.hunters.EssenceRefund(Pick(random, hunters))),
        ("weapon", (r, random, _) => r.weapons.AddWeapon(PickWeapon(random), random.Next(20))),
        ("weapon level", (r, random, _) => r.weapons.WeaponUpgrade(PickWeapon(random))),
        ("weapon levels", (r, random, _) => r.weapons.WeaponUpgrade(PickWeapon(random), 2, 3)),
        ("transcendence", (r, random, _) => r.weapons.WeaponTranscend(PickWeapon(random))),
        ("equip", (r, random, _) => r.hunters.SetEquipPreset([PickWeapon(random)])),
        ("weapon preset", (r, random, _) => r.wPresets.SetPreset(Pick<WPresets.Kind>(random), "밤 \"1\"", r.hunters.GetEquipList())),
        ("line-up", (r, random, _) => r.hPresets.SetPreset(Pick<HPresets.Kind>(random), r.hunters.OwnHunters)),
        ("skill", (r, random, _) => r.skills.AddSkillLv(PickWeapon(random), 1)),
        ("skill's level", (r, random, _) => r.skills.GetSkillLv(Pick(random, hunters), "any")),
        ("sacrifice", (r, random, _) => r.altars.AddSacrifice(Pick(random, "a", "b"), 3)),
        ("altar", (r, random, _) => r.altars.AltarLvUp(Pick(random, "a", "b"), 1)),
        ("passive", (r, random, _) => r.hellBuff.AddLv(Pick(random, "a", "hideLv"), 1)),
        ("title", (r, random, _) => r.teamInfo.curTitle = Pick(random, "", "등불")),
        ("asset", (r, random, _) => r.asset.AddVal(Pick<AssetKind>(random), random.Next(100))),
        ("pay", (r, random, _) => r.asset.TryUseJewel(random.Next(100))),
        ("bigset", (r, random, _) => r.bigset.AddVal(Pick<BigsetKind>(random), Math.Pow(10, random.Next(40)))),
        ("pay big", (r, random, _) => r.bigset.TryUse(Pick<BigsetKind>(random), random.Next())),
        ("boost", (r, random, _) => r.tasset.AddVal(Pick<TAssetKind>(random), random.Next())),
        ("use boost", (r, _, _) => r.tasset.Use("spd2x", 1)),
        ("box", (r, random, _) => r.boxes.AddVal(Pick(random, "a", "b"), random.Next(3))),
        ("open box", (r, random, _) => r.boxes.Remove(Pick(random, "a", "b"), 1)),
        ("ticket", (r, random, now) => r.tickets.Use(PickTicket(random), now)),
        ("buy tickets", (r, random, now) => r.tickets[PickTicket(random)].BuyTicket(2, now)),
        ("stage", (r, random, _) => r.stageInfo.MoveStage(random.Next(300))),
        ("soul", (r, random, _) => r.stageInfo.AddSoul(Math.Pow(7, random.Next(60)))),
        ("pay soul", (r, random, _) => r.stageInfo.TryUseSoul(random.Next())),
        ("hell", (r, random, _) => r.stageInfo.MoveTheme(Pick<THEME_TYPE>(random).ToString())),
        ("rebirth", Rebirth),
        ("quest", (r, random, _) => r.quests.SetProgress(Pick(random, "a", "b"), random.Next(100))),
        ("quest step", (r, random, _) => r.quests.SetNextStep(Pick(random, "a", "b"))),
        ("dungeon", (r, _, _) => r.dungeon.RollingRewards(r.hunters.MakeOwnHunterList(combatOnly: true))),
        ("purchase", (r, random, now) => r.shopInfo.RecordBought(Pick(random, products), now)),
        ("purchases", (r, random, now) => r.shopInfo.GetBoughtCount(Pick(random, products), now)),
        ("payment", (r, random, _) => r.shopInfo.RecordTotalPay(PayKind.cash, random.Next(9))),
        ("daily gift", (r, _, now) => Gift.DailyLogin.Claim(r.gifts, now)),
        ("hourly gift", (r, _, now) => Gift.HourlyLogin.Claim(r.gifts, now)),
        ("present", (r, _, now) => Gift.Present.Claim(r.gifts, now)),
        ("first event", (r, _, now) => Gift.FirstEvent.Claim(r.gifts, now, "firstSam")),
        ("reward", (r, random, now) => MakeReward(random).ToUserData(r, now)),
    ];

    /// <summary>Applies the operation of that number, and returns its name.</summary>
    internal static string Apply(UserDataCore record, int draw, long now)
    {
        var random = new Random(draw);
        // Rands is shared by the whole game, so it is seeded anew before each operation, for draws
        // in code that isn't handed the Random above.
        Rands.SetSeed(draw);
        // The operation is the first draw, and its arguments continue the same sequence.
        var (name, apply) = Pick(random, operations);
        apply(record, random, now);
        return name;
    }

    /// <summary>
    /// Follows the order of a real rebirth: the best stage and the rank are taken from maxStage
    /// before DoSamsara sets it back to 0. Called later, both would only see the 0.
    /// </summary>
    static void Rebirth(UserDataCore record, Random random, long now)
    {
        record.stageInfo.CheckMaxStageOver(record.stageInfo.theme, record.stageInfo.maxStage);
        record.stageInfo.UpdateTeamRank(record.stageInfo.maxStage);
        record.hellBuff.ResetHideLv();
        record.hunters.SetHuntersLv(1);
        record.stageInfo.DoSamsara();
        // Next gives no negative number, so the draw never lowers the total essence.
        record.playInfo.SetSamsaraInfo(record.playInfo.totalSamCount + 1, now, record.playInfo.totalEssence + random.Next());
    }

    /// <summary>
    /// The hunter may be owned already; ToUserData then leaves him as he is and logs a warning.
    /// AddItem returns the bag itself, which allows the chains.
    /// </summary>
    static RewardBox MakeReward(Random random)
    {
        var bag = new RewardBox();
        bag.AddItem(RewardBox.Kind.hunter, Pick(random, hunters), 1).AddItem(RewardBox.Kind.weapon, PickWeapon(random), 2);
        bag.AddItem(RewardBox.Kind.ticket, PickTicket(random).ToString(), 1).AddItem(RewardBox.Kind.userbuff, Pick(random, products), 1);
        return bag.AddItem(RewardBox.Kind.sacrifice, "a", 1).AddItem(RewardBox.Kind.bigset, "stone", random.Next());
    }

    /// <summary>
    /// At least one item is needed: Next(0) gives 0, and an empty array has no item 0.
    /// </summary>
    static T Pick<T>(Random random, params T[] items) => items[random.Next(items.Length)];
    /// <summary>
    /// A new member of the enum changes what earlier numbers draw.
    /// </summary>
    static T Pick<T>(Random random) where T : struct, Enum => Pick(random, Enum.GetValues<T>());
    /// <summary>
    /// The two kinds that have a row in RecordTest's ticket table.
    /// </summary>
    static TicketKind PickTicket(Random random) => Pick(random, TicketKind.pvp, TicketKind.dun);
    /// <summary>
    /// Grade 1 or 2 and place 0 or 1, which are just the weapons that RecordTest makes, for
    /// instance DK0201.
    /// </summary>
    static string PickWeapon(Random random) => Weapons.ComposeWeaponId(Pick(random, hunters), random.Next(1, 3), random.Next(2));
}
