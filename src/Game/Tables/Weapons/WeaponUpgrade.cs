namespace LanternMarch.Tables;

/// <summary>What a weapon's next level costs: copies of itself, and stones.</summary>
public sealed class WeaponUpgrade : TableBase<WeaponUpgrade, WeaponUpgrade.DataSet>
{
    public const int GRADE_MAX = WeaponGrade.MAX_GRADE;

    public sealed class DataSet : DataBase
    {
        /// <summary>By the level now: the copies for each grade, then the stones for each.</summary>
        public Dictionary<int, int[]> data = [];
    }

    public static int[]? Get(int level) => Find(Db.data, level);

    public static int GetRequireCount(int level, int grade) => Get(level)?[grade - 1] ?? 0;
    public static BigNum GetRequireStone(int level, int grade) => Get(level)?[GRADE_MAX + grade - 1] ?? 0;
}
