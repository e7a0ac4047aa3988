namespace LanternMarch.Tables;

/// <summary>What skills and rebirth levels cost in essence. Its length is the highest level of both.</summary>
public sealed class EssenceCost : TableBase<EssenceCost, EssenceCost.DataSet>
{
    public const int GRADE_MAX = 7;

    public sealed class DataSet : DataBase
    {
        /// <summary>By the level now, from 0.</summary>
        public Data[] data = [];
    }

    public sealed class Data
    {
        /// <summary>By the skill's grade, from the first.</summary>
        public ulong[] skillGrade = [];
        public ulong samLvUp;
    }

    public static Data? Get(int level) => FindAt(Db.data, level, "No data for level : {0}", level);

    public static BigNum GetSkillCost(int level, int grade) =>
        Get(level) is { } row ? FindAt(row.skillGrade, grade - 1, "Grade Error {0}", grade) : BigNum.zero;

    /// <summary>All the essence in a skill of this level.</summary>
    public static BigNum GetSkillTotalCost(int level, int grade)
    {
        var total = BigNum.zero;
        if (grade is < 1 or > GRADE_MAX)
            LogEx.E(Log.Table, "Grade Error {0}", grade);
        else
            for (var lv = 0; lv < level; lv++) total += GetSkillCost(lv, grade);
        return total;
    }

    public static bool IsMaxSkillLv(int level) => level >= Db.data.Length;
    public static bool IsMaxSamLv(int samLv) => samLv >= Db.data.Length;
}
