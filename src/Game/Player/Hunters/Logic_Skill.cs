/*
 * Decides whether a skill can go up now. The hunter's rebirth level must open the skill and keep
 * up with its present level, and EssenceSteps must allow the raise.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Which skills a hunter may learn, and up to which level: at most one above his rebirth level.</summary>
public static class Logic_Skill
{
    static UserDataCore Record => UserDataMan.data;

    public static bool IsSkillOpen(string skillID, int samLv) => samLv >= Skill.GetUnLockSamsaraLv(skillID);
    /// <summary>
    /// Compares with the level before the raise: at rebirth level 3, a skill at 3 may go to 4, but
    /// one at 4 must wait.
    /// </summary>
    public static bool IsSkillUpgradePossibleSamLv(string skillID, int samLv) => samLv >= Record.skills.GetSkillLv(skillID);
    public static bool IsUpgradePossibleWithEssence(string skillID) => EssenceSteps.CanRaiseSkill(Record, skillID);
    public static bool IsMaxLv(string skillId) => EssenceCost.IsMaxSkillLv(Record.skills.GetSkillLv(skillId));

    public static bool IsSkillUpgradePossible(string skillId)
    {
        var samLv = Record.hunters.GetSamsaraLv(UserData.Skills.ExtractHunter(skillId));
        return IsSkillOpen(skillId, samLv) && IsSkillUpgradePossibleSamLv(skillId, samLv) && IsUpgradePossibleWithEssence(skillId);
    }
}
