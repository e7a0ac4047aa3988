using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Raises what essence pays for in a record: hunters' rebirth levels and skills.</summary>
public static class EssenceSteps
{
    public static BigNum GetHunterCost(UserDataCore record, string hunter) =>
        EssenceCost.Get(record.hunters.GetSamsaraLv(hunter))?.samLvUp ?? 0;

    public static BigNum GetSkillCost(UserDataCore record, string skill) =>
        EssenceCost.GetSkillCost(record.skills.GetSkillLv(skill), UserData.Skills.ExtractGrade(skill));

    /// <summary>Whether there is a next level, and the player has the essence for it.</summary>
    public static bool CanRaiseHunter(UserDataCore record, string hunter) =>
        HasNextLv(record, hunter) && record.bigset.CheckEnough(BigsetKind.essence, GetHunterCost(record, hunter));

    /// <inheritdoc cref="CanRaiseHunter"/>
    public static bool CanRaiseSkill(UserDataCore record, string skill) =>
        HasNextSkillLv(record, skill) && record.bigset.CheckEnough(BigsetKind.essence, GetSkillCost(record, skill));

    /// <summary>False, and nothing happens, where no level is left.</summary>
    public static bool RaiseHunter(UserDataCore record, string hunter)
    {
        if (!HasNextLv(record, hunter)) return false;
        record.Pay(BigsetKind.essence, GetHunterCost(record, hunter));
        return record.hunters.AddSamsaraLv(hunter, 1);
    }

    /// <inheritdoc cref="RaiseHunter"/>
    public static bool RaiseSkill(UserDataCore record, string skill)
    {
        if (!HasNextSkillLv(record, skill)) return false;
        record.Pay(BigsetKind.essence, GetSkillCost(record, skill));
        record.skills.AddSkillLv(skill, 1);
        return true;
    }

    static bool HasNextLv(UserDataCore record, string hunter) =>
        record.hunters.HasHunter(hunter) && !EssenceCost.IsMaxSamLv(record.hunters.GetSamsaraLv(hunter));

    static bool HasNextSkillLv(UserDataCore record, string skill) => !EssenceCost.IsMaxSkillLv(record.skills.GetSkillLv(skill));
}
