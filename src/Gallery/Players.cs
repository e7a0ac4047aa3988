/*
 * Makes the players that gallery pages are shown to. Each kind passes a function to Connect, which
 * creates a fresh record, lets the function grow it, makes it the current one in UserDataMan and
 * then starts the managers. League ranks and letters are filled in after that. Growing happens
 * before the record is connected, so such a function must work on the record it is given and not
 * on UserDataMan.data.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>Made-up players over the real tables.</summary>
static class Players
{
    /// <summary>As long as a procession's name may be, and as wide.</summary>
    const string LongName = "달빛을따라걷는사람들의밤";

    /// <summary>The players whom each screen is shown to. Suffix is what their pages' names add to the screen's.</summary>
    internal static readonly (string Suffix, Action Connect)[] All = [("_new", New), ("", OnTheWay), ("_owner", OwnerOfEverything)];

    /// <summary>
    /// Nothing is grown here: the player has just what SetStartData gives.
    /// </summary>
    internal static void New()
    {
        Connect(_ => { });
        League.Fill("league1");
    }

    static void OnTheWay()
    {
        Connect(Midway.Grow);
        League.Fill("league4", "SoftSteps");
    }

    internal static void OwnerOfEverything()
    {
        Connect(Grow);
        // The mails come from MailMan, so this has to follow Connect.
        Letters.Write(MailMan.In.GetMails());
        League.Fill("league8", LongName);
    }

    /// <summary>
    /// Hunters come first, because the weapon presets further down are made from what they have
    /// equipped.
    /// </summary>
    static void Grow(UserDataCore record)
    {
        foreach (var hunter in Actor.Db.data.Keys.Where(id => Actor.Get(id)!.actorType == ACTOR_TYPE.HUNTER))
            Raise(record, hunter);
        foreach (var weapon in Tables.Weapon.Db.data.Keys)
        {
            // The weapon has to be in the record before it can be fetched: the ! below relies on
            // it.
            record.weapons.AddWeapon(weapon, 999);
            record.weapons.GetWeapon(weapon)!.AddLv(29);
            record.weapons.WeaponTranscend(weapon);
            record.weapons.WeaponTranscend(weapon);
        }
        foreach (var quest in Quest.Db.data.Keys) record.quests.AddProgress(quest, 1_000_000);
        foreach (var box in ItemBox.Db.data.Keys) record.boxes.Set(box, 999);
        foreach (var kind in Enum.GetValues<AssetKind>()) record.asset.Set(kind, 999_999);
        // The keys are copied first, since the loop writes to the collection it walks.
        foreach (var kind in record.bigset.Keys.ToArray()) record.bigset[kind] = new BigNum(999.9, "zz");
        record.shopInfo.RecordTotalPay(PayKind.cash, 12_000);
        // Claims each payback up to the 12,000 recorded just above. The two amounts must change
        // together.
        foreach (var paid in Rules.Db.data.giftPaybackAmount.Where(paid => paid <= 12_000))
            Gift.FirstEvent.Claim(record.gifts, now: 1, MsgTemplate.GetPaybackMailId(paid));
        record.gifts[nameof(Gift.Kind.dailyLogin)] = new Gift.DailyLogin { count = 3, created = 1 };
        // Moves the time 123 days back, counted in milliseconds.
        record.playInfo.samTime -= 123 * TimeTools.ONE_DAY_MIL;
        record.dungeon.maxLv = 41;
        foreach (var weapon in (string[])["DK0300", "EX0201", "AS0400"]) record.dungeon.rewards.Add(new() { weapon = weapon, count = 3 });
        record.wPresets.SetPreset(WPresets.Kind.custom_01, "", record.hunters.GetEquipList());
        // Keeps the first two letters of each equipped weapon and puts 0603 behind them: DK0501
        // becomes DK0603. An id shorter than two letters would throw.
        record.wPresets.SetPreset(WPresets.Kind.custom_02, "WWWWWWWWWWWW",
            [.. record.hunters.GetEquipList().Select(weapon => $"{weapon[..2]}0603")]);
        (record.teamInfo.title, record.teamInfo.emblem) = (LongName, "047");
        // The current stage, 9,876, stays below the highest one, 12,345, as it would after a new
        // start.
        record.stageInfo.MoveStage(9_876);
        record.stageInfo.UpdateMaxStage(record.stageInfo.theme, 12_345);
        record.stageInfo.UpdateTeamRank(12_345);
        record.stageInfo.SetSoul(new BigNum(999.9, "zz"));
    }

    /// <summary>All hunters with their skills, on a stage that is no walk for them.</summary>
    internal static void Fighting(int stage) => Connect(record =>
    {
        // Half the stage is whole-number division, so stages 60 and 61 both add 30 levels.
        foreach (var hunter in Actor.Db.data.Keys.Where(id => Actor.Get(id)!.actorType == ACTOR_TYPE.HUNTER))
        {
            record.hunters.AddHunterProcess(hunter, record.skills, record.weapons);
            record.hunters.AddSoulLv(hunter, stage / 2);
            foreach (var skill in Skill.GetSkills(hunter)) record.skills.AddSkillLv(skill, 5);
        }
        record.stageInfo.MoveStage(stage);
    });

    static void Raise(UserDataCore record, string hunter)
    {
        record.hunters.AddHunterProcess(hunter, record.skills, record.weapons);
        record.hunters.SetSoulLv(hunter, SoulLvUpCost.GetMaxLv());
        // The call does the work and its result ends the loop: rebirths are added one at a time
        // until one is refused.
        while (record.hunters.AddSamsaraLv(hunter, 1)) { }
        // Adds just what is missing: with a table of 100 rows and a skill at level 1, it adds 99.
        foreach (var skill in Skill.GetSkills(hunter))
            record.skills.AddSkillLv(skill, EssenceCost.Db.data.Length - record.skills.GetSkillLv(skill));
    }

    /// <summary>
    /// The order is fixed: start data, growth, connection, then the managers, which so begin with
    /// this player and not with the one before. Calling it again replaces the current player.
    /// </summary>
    internal static void Connect(Action<UserDataCore> grow)
    {
        var record = new UserDataCore();
        record.SetStartData();
        grow(record);
        UserDataMan.ConnectData(record);
        LocalData.In.Open("gallery");
        Logic_UserTeam.In.Init();
        EmblemMan.In.Init();
        UnlockMan.In.GameReset();
        UnlockMan.In.Init();
        NotiMan.In.Init();
    }
}
