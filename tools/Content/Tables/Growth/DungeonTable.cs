using LanternMarch.Tables;
using static LanternMarch.ENEMY_BATTLE_TYPE;

namespace LanternMarch.Content;

/// <summary>The fifty levels of the Sunken Temple.</summary>
static class DungeonTable
{
    /// <summary>The levels have these in turn: the boss's kind of enemy, and those of his guards, one of each.</summary>
    static readonly (ENEMY_BATTLE_TYPE Boss, ENEMY_BATTLE_TYPE[] Guards)[] Rooms =
    [
        (cM, [cR, nR]), (cR, [cM, nM]), (nM, [cR, s]), (nR, [cM, nM, cR]), (s, [cR, nR, nM]),
    ];

    public static void Fill(TableBook book) =>
        book.Get<Dun.DataSet>().data = [.. Enumerable.Range(1, Dun.MAX_LV).Select(Level)];

    static Dun.Data Level(int level)
    {
        var (boss, guards) = Rooms[(level - 1) % Rooms.Length];
        var strength = 100 * Strength(level);
        var stones = Balance.TempleStones * Math.Pow(1 + Balance.TempleStonesGrowth, level - 1);
        int Comes(ENEMY_BATTLE_TYPE type) => guards.Contains(type) ? 1 : 0;
        return new()
        {
            lv = level, bossType = boss, bossStat = (int)(strength * Balance.TempleBoss), enemyStat = (int)strength,
            cM = Comes(cM), cR = Comes(cR), nM = Comes(nM), nR = Comes(nR), s = Comes(s),
            gradeRates = [.. Enumerable.Range(1, WeaponGrade.MAX_GRADE).Select(grade => GradeWeight(level, grade))],
            countRates = Balance.TempleCounts, stones = [(int)stones, (int)(stones * (1 + Balance.TempleLuck))],
            boxRates = [.. Balance.DungeonBoxes.Select(b => b.Weight)], boxIDs = [.. Balance.DungeonBoxes.Select(b => b.Box)],
        };
    }

    /// <summary>The strength of a level. It grows from each to the next, slowly at first.</summary>
    static double Strength(int level) => level == 1 ? Balance.TempleStart
        : Strength(level - 1) * (1 + double.Lerp(Balance.FirstTempleGrowth, Balance.LastTempleGrowth, Depth(level) * Depth(level)));

    /// <summary>From 0 for the first level to 1 for the last.</summary>
    static double Depth(int level) => (level - 1.0) / (Dun.MAX_LV - 1);

    static int GradeWeight(int level, int grade)
    {
        var usual = double.Lerp(Balance.FirstTempleGrade, Balance.LastTempleGrade, Depth(level));
        return (int)(1000 * Math.Exp(-Math.Pow((grade - usual) / Balance.TempleGradeSpread, 2)));
    }
}
