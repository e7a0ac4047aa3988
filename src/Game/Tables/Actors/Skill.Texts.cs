using System.Globalization;

namespace LanternMarch.Tables;

public sealed partial class Skill
{
    const int MaxParams = 6;

    public static string GetSkillName(string skillId)
    {
        var row = Db.data[skillId];
        return StringTools.ToLangForm(Stat.Db.data[row.statID].skillnameId, row.grade);
    }

    public static string GetSkillExplain(string skillID) => StringTools.ToLang(Db.data[skillID].descId);

    /// <summary>What the skill does at a level; level 0 shows what the first one would do.</summary>
    public static string? GetSkillEffect(string skillID, int skillLv)
    {
        var row = Db.data[skillID];
        var stat = Stat.Db.data[row.statID];
        var effect = StringTools.ToLang(stat.effectId);
        var level = Math.Max(skillLv, 1);

        if (skillID == GetSkillWithHunterAndIndex(UserData.Hunters.voodooDoctor, 0)) return MakeVoodooDoctorSummonSkillEffectLang(skillID, level, effect);
        switch (row.type)
        {
            case SKILL_TYPE.Passive:
                return $"{effect} + <color=green>{Value(row, 0, level)}</color>{Stat.GetUnit(stat.unitLangID)}";
            case SKILL_TYPE.Active:
                return MakeActiveSkillEffectLang(effect, GetParamCount(effect), skillID, level);
            default:
                LogEx.E(Log.to, "UnKnown SkillType {0}", row.type);
                return null;
        }
    }

    /// <summary>How many of the places {0}, {1} and so on a text has, up to the first one missing.</summary>
    public static int GetParamCount(string res)
    {
        var count = 0;
        while (res.Contains($"{{{count}}}")) count++;
        return count;
    }

    public static string MakeActiveSkillEffectLang(string effect, int paramCount, string skillID, int skillLv)
    {
        if (paramCount is < 0 or > MaxParams)
        {
            LogEx.E(Log.to, "UnKnown ParamCount {0}", paramCount);
            return effect;
        }
        if (paramCount == 0) return effect;

        var values = new object[paramCount];
        for (var i = 0; i < paramCount; i++) values[i] = Value(Db.data[skillID], i, skillLv);
        return string.Format(CultureInfo.InvariantCulture, effect, values);
    }

    /// <summary>The skeletons' strength and how many of them rise.</summary>
    public static string MakeVoodooDoctorSummonSkillEffectLang(string skillID, int skillLv, string effect)
    {
        var count = skillLv < Stat.GetVoodooSummonIncLv(0) ? 1 : skillLv < Stat.GetVoodooSummonIncLv(1) ? 2 : 3;
        return string.Format(CultureInfo.InvariantCulture, effect, Value(Db.data[skillID], 0, skillLv), count);
    }

    // An active skill's further parameters stand where the next grades' values would.
    static string Value(Data row, int param, int level) =>
        new BigNum(Stat.GetHunterSkillStat(row.hunterID, row.statID, row.grade + param, level)).ToString("0.0");
}
