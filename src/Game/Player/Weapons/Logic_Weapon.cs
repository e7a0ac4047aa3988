/*
 * Decides whether a weapon can be raised, transcended or equipped, and applies the change to the
 * player's record. For levels and transcendence, Client asks for the state or the plan, queues its
 * report with the level and cost still in the record, and only then calls Upgrade or Transcend.
 * That order matters, as both change the record. Equipping runs the other way: WeaponEquip changes
 * the record first and then has Logic_Network report it. After a change, the team data is updated
 * and the screens are told to refresh.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>What the player can do with a weapon, why not, and what it costs. <see cref="Client"/> reports the changes.</summary>
public static class Logic_Weapon
{
    /// <summary>
    /// Text numbers follow from the state's value: notEnoughWeapon is 2, so its text is 22010 + 10
    /// * 2 = 22030.
    /// </summary>
    const int FirstUpgradeReason = 22010, ReasonStep = 10;

    /// <summary>
    /// GetImpossibleReason calculates with these values, so renumbering a state changes the text
    /// that the player sees.
    /// </summary>
    public enum UpgradePossibleState { possible = 0, donHave = 1, notEnoughWeapon = 2, notEnoughStone = 3, alreayMaxLv = 4 }

    /// <summary>
    /// GetCwImpossibleReason picks its texts by name, so these values don't affect them.
    /// </summary>
    public enum TranscendPossibleState
    {
        possible = 0,
        donHave = 1,
        unlockYet = 2,
        alreadyMax = 3,
        notEnoughCwStone = 4,
        notEnoughJewel = 5,
    }

    /// <summary>How many levels a weapon can gain at once, and what they cost together in stones and copies.</summary>
    public readonly record struct WLimitUpInfo(int upCnt, BigNum totStone, int totReqWc);

    static UserDataCore Record => UserDataMan.data;

    /// <summary>
    /// The first check that fails decides the answer, so alreayMaxLv comes back only when copies
    /// and stones would suffice.
    /// </summary>
    public static UpgradePossibleState IsUpgradePossible(string weaponID)
    {
        if (Record.weapons.GetWeapon(weaponID) is not { } weapon) return UpgradePossibleState.donHave;
        if (weapon.count < WeaponUpgrade.GetRequireCount(weapon.GetLv(), GradeOf(weaponID))) return UpgradePossibleState.notEnoughWeapon;
        if (!Record.bigset.CheckEnough(BigsetKind.stone, GetUpgradeCost(weaponID))) return UpgradePossibleState.notEnoughStone;
        return WeaponSteps.IsMaxLv(weapon) ? UpgradePossibleState.alreayMaxLv : UpgradePossibleState.possible;
    }

    public static bool IsMaxLv(string weaponID) => Record.weapons.GetWeapon(weaponID) is { } weapon && WeaponSteps.IsMaxLv(weapon);

    /// <summary>Whetstones for the next level.</summary>
    public static BigNum GetUpgradeCost(string weaponID) =>
        WeaponUpgrade.GetRequireStone(Record.weapons.GetWeaponLv(weaponID, 1), GradeOf(weaponID));

    /// <summary>The text that tells the player why he can't; null if he can.</summary>
    public static string? GetImpossibleReason(UpgradePossibleState state) =>
        state == UpgradePossibleState.possible ? null : StringTools.ToLang(FirstUpgradeReason + ReasonStep * (int)state);

    /// <summary>All the levels that stones and copies pay for.</summary>
    public static WLimitUpInfo GetInfoToPossibleLvUp(string weaponID)
    {
        var plan = new WLimitUpInfo();
        if (Record.weapons.GetWeapon(weaponID) is not { } weapon) return plan;
        // Each pass prices the step from lv to lv + 1, so the last one starts a level below the
        // maximum, which depends on the weapon's transcendence.
        for (var lv = weapon.GetLv(); lv < Rules.GetWeaponMaxLv(weapon.GetCw()); lv++)
        {
            var next = new WLimitUpInfo(
                plan.upCnt + 1,
                plan.totStone + WeaponUpgrade.GetRequireStone(lv, GradeOf(weaponID)),
                plan.totReqWc + WeaponUpgrade.GetRequireCount(lv, GradeOf(weaponID)));
            // Totals are compared, not single steps, and plan still holds the last affordable one.
            // With 100 stones, enough copies and steps of 30, 40 and 50, the totals are 30, 70 and
            // 120, so the plan stays at two levels for 70.
            if (!Record.bigset.CheckEnough(BigsetKind.stone, next.totStone) || weapon.count < next.totReqWc) break;
            plan = next;
        }
        return plan;
    }

    /// <summary>
    /// Jewels are checked last, so notEnoughJewel implies that all the other conditions are met.
    /// IsTranscendPossibleWithOutJewel relies on this order.
    /// </summary>
    public static TranscendPossibleState IsTranscendPossible(string weaponID)
    {
        if (!UnlockMan.In.IsUnlocked(Unlock.UnlockID.weaponCw)) return TranscendPossibleState.unlockYet;
        if (Record.weapons.GetWeapon(weaponID) is not { } weapon) return TranscendPossibleState.donHave;
        if (WeaponSteps.IsMaxCwLv(weapon)) return TranscendPossibleState.alreadyMax;
        if (!Record.bigset.CheckEnough(BigsetKind.stoneCw, GetCwStoneCost(weaponID))) return TranscendPossibleState.notEnoughCwStone;
        return Record.asset.CheckEnough(AssetKind.jewel, GetCwJewelCost(weaponID))
            ? TranscendPossibleState.possible
            : TranscendPossibleState.notEnoughJewel;
    }

    public static bool IsTranscendPossibleWithOutJewel(string weaponID) =>
        IsTranscendPossible(weaponID) is TranscendPossibleState.possible or TranscendPossibleState.notEnoughJewel;

    /// <summary>
    /// False for a weapon that the player doesn't own, as for IsMaxLv.
    /// </summary>
    public static bool IsMaxCwLv(string weaponID) => Record.weapons.GetWeapon(weaponID) is { } weapon && WeaponSteps.IsMaxCwLv(weapon);

    /// <summary>Star whetstones for the next transcendence.</summary>
    public static BigNum GetCwStoneCost(string weaponID) =>
        WeaponCwCost.GetCwStoneCost(GradeOf(weaponID), Record.weapons.GetWeaponCwLv(weaponID, 0));

    /// <summary>
    /// Zero for a weapon that isn't owned, so a zero alone doesn't show that transcending is
    /// possible.
    /// </summary>
    public static int GetCwJewelCost(string weaponID) =>
        Record.weapons.GetWeapon(weaponID) is { } weapon ? WeaponSteps.GetCwJewelCost(weaponID, weapon) : 0;

    /// <inheritdoc cref="GetImpossibleReason"/>
    public static string? GetCwImpossibleReason(TranscendPossibleState state) => state switch
    {
        TranscendPossibleState.donHave => StringTools.ToLang(22020),
        TranscendPossibleState.unlockYet => StringTools.ToLangForm(1011660, Unlock.GetRequire(nameof(Unlock.UnlockID.weaponCw))),
        TranscendPossibleState.alreadyMax => StringTools.ToLang(22080),
        TranscendPossibleState.notEnoughCwStone => StringTools.ToLang(22060),
        TranscendPossibleState.notEnoughJewel => StringTools.ToLang(22090),
        _ => null,
    };

    /// <summary>The weapon is owned, but not equipped.</summary>
    public static bool IsEquipPossible(string weaponID) => Record.weapons.HasWeapon(weaponID) && !Record.hunters.CheckEquipWeapon(weaponID);

    public static void WeaponEquip(string weaponID)
    {
        var hunter = Weapons.ExtractHunter(weaponID);
        // Choosing the weapon already in hand ends here, so it sends no report and counts for no
        // quest.
        if (Record.hunters.GetEquipWeapon(hunter) == weaponID) return;
        Record.hunters.SetWeaponEquip(hunter, weaponID);
        Logic_UserTeam.In.ChangedEquip(hunter, weaponID);
        Logic_Network.In.RequestWeaponEquip(hunter, weaponID);
        Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
    }

    /// <summary>Raises a weapon by one level. The caller has checked that this is possible.</summary>
    internal static void Upgrade(string weaponID) => Upgrade(weaponID, new(1, 0, 0));

    /// <summary>
    /// Only upCnt is read from info, which is why the single upgrade can pass zeros for the totals.
    /// </summary>
    internal static void Upgrade(string weaponID, WLimitUpInfo info)
    {
        // Steps are taken one at a time, but the team and the screens are told once, after the
        // last.
        for (var i = 0; i < info.upCnt; i++) WeaponSteps.Upgrade(Record, weaponID);
        Logic_UserTeam.In.ChangedWeaponData(weaponID);
        Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
    }

    /// <inheritdoc cref="Upgrade(string)"/>
    internal static void Transcend(string weaponID)
    {
        WeaponSteps.Transcend(Record, weaponID);
        Logic_UserTeam.In.ChangedWeaponData(weaponID);
        Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
    }

    static int GradeOf(string weaponID) => Weapons.ExtractGrade(weaponID);
}
