/*
 * Brings a player's record to the middle of the game. Grow first adds each hunter of the team with
 * levels, weapons and skills, then sets what builds on them: presets, boxes, quests, money and the
 * stage. Find and Learn decide by grade which weapons and skills a hunter gets, and how far they
 * are raised.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>
/// A player who has marched for some days: half of the hunters, some weapons of most grades, and not enough of everything.
/// </summary>
static class Midway
{
    /// <summary>
    /// Level goes to SetSoulLv; Rebirths goes to AddSamsaraLv and also decides the level of the
    /// skills.
    /// </summary>
    static readonly (string Hunter, int Level, int Rebirths)[] team =
    [
        ("bringer", 217, 8), ("darkKnight", 181, 6), ("assassin", 178, 5), ("rakshasa", 184, 5), ("exorcist", 179, 4), ("voodooDoctor", 186, 3),
        ("demonHunter", 189, 4),
    ];

    internal static void Grow(UserDataCore record)
    {
        foreach (var (hunter, level, rebirths) in team)
        {
            // Comes before the levels, which are set on the hunter by name.
            record.hunters.AddHunterProcess(hunter, record.skills, record.weapons);
            record.hunters.SetSoulLv(hunter, level);
            record.hunters.AddSamsaraLv(hunter, rebirths);
            foreach (var weapon in Tables.Weapon.GetWeaponsHunters(hunter)) Find(record.weapons, weapon);
            foreach (var skill in Skill.GetSkills(hunter)) Learn(record.skills, skill, rebirths);
        }
        // Six of the seven hunters march; voodooDoctor stays out.
        record.hPresets.SetPreset("dosan", ["bringer", "darkKnight", "assassin", "rakshasa", "exorcist", "demonHunter"]);
        record.hunters.SetEquipPreset(["DK0301", "AS0300", "RS0202", "EX0301", "DM0300", "VD0103"]);
        foreach (var (box, count) in new[] { ("000101", 14), ("000102", 9), ("000103", 5), ("000104", 2) }) record.boxes.Set(box, count);
        foreach (var quest in Quest.Db.data.Keys) record.quests.AddProgress(quest, 30);
        (record.asset.jewel, record.asset.skullCoin, record.asset.samReserve) = (2480, 124, 3);
        (record.bigset.essence, record.bigset.stone, record.bigset.stoneCw) = (815, 1240, 14);
        (record.bigset.hellCoin, record.bigset.teamCoin) = (96, 310);
        (record.teamInfo.title, record.teamInfo.emblem) = ("SoftSteps", "010");
        // Moves the time 53 hours into the past.
        record.playInfo.samTime -= 53 * TimeTools.ONE_HOUR_MIL;
        record.stageInfo.UpdateMaxStage("dosan", 231);
        record.stageInfo.UpdateTeamRank(231);
        // The player stands at 187, below the best stage of 231 set above.
        record.stageInfo.MoveStage(187);
        record.stageInfo.SetSoul(new BigNum(61.4, "b"));
    }

    /// <summary>
    /// Adds a weapon only if its grade is low enough to have been found by now.
    /// </summary>
    static void Find(Weapons weapons, string id)
    {
        var weapon = Tables.Weapon.Get(id)!;
        // Level falls with grade and index: grade 1, index 1 gives 10 - 2 - 1 = 7, and grade 4,
        // index 1 gives 1. Grade 4, index 2 comes to 0 and is left out like all above grade 4.
        var level = weapon.grade > 4 || weapon is { grade: 4, gradeIndex: 3 } ? 0 : 10 - 2 * weapon.grade - weapon.gradeIndex;
        if (level <= 0) return;
        weapons.AddWeapon(id, weapon.gradeIndex == 1 ? 5 : 1);
        weapons.GetWeapon(id)!.AddLv(level - 1);
    }

    /// <summary>
    /// Passes on the difference to the wanted level, rebirths + 1: with 8 rebirths and a skill at
    /// 1, that is 9 - 1 = 8. Other grades, and indexes from 3 on, stay as they are.
    /// </summary>
    static void Learn(Skills skills, string id, int rebirths)
    {
        if (Skill.Get(id) is { grade: 1, gradeIndex: < 3 }) skills.AddSkillLv(id, rebirths + 1 - skills.GetSkillLv(id));
    }
}
