using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Tables.Unlock.UnlockID;

namespace LanternMarch.Playthrough;

// What lights up without the guide.
sealed partial class Player
{
    /// <summary>Does the first thing that there is to do.</summary>
    bool LookAround() => ReadMail() || Attend() || TakePresent() || OpenChests() || Equip() || Sharpen() || Transcend()
        || ClaimQuests(Quest.QuestKind.daily) || ClaimQuests(Quest.QuestKind.achievement) || ClaimQuests(Quest.QuestKind.challenge)
        || Hire() || HaveLevelsRaised() || Spend() || LineUp() || HurryUp() || Learn() || SeekDuel() || GoDown() || Reserve() || EndRun();

    static bool ReadMail()
    {
        if (!IsOpen(foldingBtns)) return false;
        if (MailMan.In.SyncIfNeeded()) return true;
        if (!MailMan.In.HasClaimable(Mail.Tag.normal, Mail.Tag.post, Mail.Tag.emergency)) return false;
        MailMan.In.ReceiveAll();
        return true;
    }

    static bool Attend() =>
        IsOpen(events) && DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs) && Take(Kind.dailyLogin, ConditionKind.attendance);

    static bool TakePresent() =>
        IsOpen(present) && Present.IsClaimable(Record.gifts, TimeSvr.NowJs) && Take(Kind.present, ConditionKind.present);

    static bool Take(Kind gift, ConditionKind news)
    {
        Client.In.ClaimGift(gift, gift == Kind.present ? new Present.Param { m = 1 } : null);
        CondiMan.BroadCast(news, 0, null, CondiInfo.ValueType.add, 1);
        return true;
    }

    static bool OpenChests() =>
        IsOpen(inventory) && Record.boxes.Count > 0 && Request(() => Logic_Network.In.RequestOpenItem(null, null, null));

    static bool ClaimQuests(Quest.QuestKind kind) =>
        IsOpen(quests) && QuestMan.In.HasClaimable(kind) && Request(() => QuestMan.In.ClaimAll(kind));

    // Weapons: the one that is marked as better in hand, and then sharper.
    static bool Equip() => IsOpen(hunter) && Marching.Select(Logic_Weapon.FindStronger).FirstOrDefault(weapon => weapon != null) is { } weapon
        && Request(() => Logic_Weapon.WeaponEquip(weapon));

    static bool Sharpen() => IsOpen(hunter) && Held
            .FirstOrDefault(weapon => Logic_Weapon.IsUpgradePossible(weapon) == Logic_Weapon.UpgradePossibleState.possible) is { } weapon
        && Request(() => Logic_Network.In.RequestWeaponUpgrades(weapon));

    static bool Transcend() => Held
            .FirstOrDefault(weapon => Logic_Weapon.IsTranscendPossible(weapon) == Logic_Weapon.TranscendPossibleState.possible) is { } weapon
        && Request(() => Logic_Network.In.RequestWeaponTranscend(weapon));

    static IEnumerable<string> Held => Marching.Select(hunter => Record.hunters.GetEquipWeapon(hunter)!);
    static IEnumerable<string> Marching => Record.hPresets.GetPreset(Run.theme)!.Where(Hunters.CanCombat);
}
