/*
 * Picks one chore for a turn in which FollowGuide found nothing to do. LookAround joins the chores
 * with ||, so the first that returns true ends the turn and those behind it wait for a later one;
 * their order is their priority. A chore therefore has to return false when it has nothing to do,
 * or it would starve the rest. The chores here keep no state: they read Record anew each time, and
 * the weapon chores go through Marching, the fighters lined up for the current theme.
 */
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Tables.Unlock.UnlockID;

namespace LanternMarch.Playthrough;

// What the player does when the guide asks for nothing that he can do now.
sealed partial class Player
{
    /// <summary>Does the first thing that there is to do.</summary>
    bool LookAround() => ReadMail() || Attend() || TakePresent() || OpenChests() || Equip() || Sharpen() || Transcend()
        || ClaimQuests(Quest.QuestKind.daily) || ClaimQuests(Quest.QuestKind.achievement) || ClaimQuests(Quest.QuestKind.challenge)
        || Hire() || HaveLevelsRaised() || Spend() || LineUp() || HurryUp() || Learn() || SeekDuel() || GoDown() || Reserve() || EndRun();

    static bool ReadMail()
    {
        // A sync takes up the turn by itself, so letters are claimed on a later look.
        if (!IsOpen(foldingBtns)) return false;
        if (MailMan.In.SyncIfNeeded()) return true;
        if (!MailMan.In.HasClaimable(Mail.Tag.normal, Mail.Tag.post, Mail.Tag.emergency)) return false;
        MailMan.In.ReceiveAll();
        return true;
    }

    static bool Attend() =>
        IsOpen(intro) && DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs) && Take(Kind.dailyLogin, ConditionKind.attendance);

    static bool TakePresent() =>
        IsOpen(present) && Present.IsClaimable(Record.gifts, TimeSvr.NowJs) && Take(Kind.present, ConditionKind.present);

    /// <summary>
    /// Returns true without asking whether the gift was due, so callers must test IsClaimable
    /// first.
    /// </summary>
    static bool Take(Kind gift, ConditionKind news)
    {
        Client.In.ClaimGift(gift, gift == Kind.present ? new Present.Param { m = 1 } : null);
        // Adds 1 to the condition named by news, apart from the claim itself.
        CondiMan.BroadCast(news, 0, null, CondiInfo.ValueType.add, 1);
        return true;
    }

    static bool OpenChests() =>
        IsOpen(inventory) && Record.boxes.Count > 0 && Request(() => Logic_Network.In.RequestOpenItem(null, null, null));

    static bool ClaimQuests(Quest.QuestKind kind) =>
        IsOpen(intro) && QuestMan.In.HasClaimable(kind) && Request(() => QuestMan.In.ClaimAll(kind));

    // Weapons: the strongest in hand, and then sharper.
    static bool Equip() => IsOpen(hunter) && Marching.Select(FindBest).FirstOrDefault(Logic_Weapon.IsEquipPossible) is { } weapon
        && Request(() => Logic_Weapon.WeaponEquip(weapon));

    /// <summary>
    /// Tuples compare Attack first and Others only on a tie: (120, 1) beats (110, 3), but loses to
    /// (120, 2). MaxBy gives null for a hunter without an owned weapon.
    /// </summary>
    static string FindBest(string hunter) => Weapon.GetWeaponsHunters(hunter).Where(Record.weapons.HasWeapon).MaxBy(StrengthOf)!;

    /// <summary>Every weapon raises attack. Of two that raise it alike, the one that raises more besides is stronger.</summary>
    static (double Attack, int Others) StrengthOf(string id)
    {
        var (row, weapons) = (Weapon.Get(id)!, Record.weapons);
        return (Stat.GetHunterWeaponStat(STAT.ATK, row.grade, weapons.GetWeaponLv(id, 1), weapons.GetWeaponCwLv(id, 0)),
            new[] { row.opt_02, row.opt_03, row.opt_04 }.Count(stat => stat != STAT.NONE));
    }

    /// <summary>
    /// Takes the first weapon in marching order that can be upgraded, not the cheapest or weakest.
    /// </summary>
    static bool Sharpen() => IsOpen(hunter) && Held
            .FirstOrDefault(weapon => Logic_Weapon.IsUpgradePossible(weapon) == Logic_Weapon.UpgradePossibleState.possible) is { } weapon
        && Request(() => Logic_Network.In.RequestWeaponUpgrades(weapon));

    static bool Transcend() => Held
            .FirstOrDefault(weapon => Logic_Weapon.IsTranscendPossible(weapon) == Logic_Weapon.TranscendPossibleState.possible) is { } weapon
        && Request(() => Logic_Network.In.RequestWeaponTranscend(weapon));

    /// <summary>
    /// Evaluated lazily, so a weapon equipped on an earlier turn is the one found here.
    /// </summary>
    static IEnumerable<string> Held => Marching.Select(hunter => Record.hunters.GetEquipWeapon(hunter)!);
    static IEnumerable<string> Marching => Record.hPresets.GetPreset(Run.theme)!.Where(Hunters.CanCombat);
}
