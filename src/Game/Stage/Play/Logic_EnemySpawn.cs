using System.Globalization;
using LanternMarch.Tables;
using static LanternMarch.ENEMY_BATTLE_TYPE;

namespace LanternMarch;

/// <summary>Says who waits in a stage: three groups, and in milestones a fourth with its boss.</summary>
public static class Logic_EnemySpawn
{
    /// <summary>The nearest group first.</summary>
    public static List<List<SpawnInfo>> GetSpawnLists(int stageNo, string stageTheme)
    {
        var theme = GetEnemyTheme(stageTheme);
        // From stage 51 on, the last ten crowds repeat.
        var row = EnemySpawn.Get(stageNo <= 50 ? stageNo : stageNo % 10 + 50) ?? new();
        List<List<SpawnInfo>> groups =
        [
            Crowd(theme, row.G1_C_M, row.G1_C_R, row.G1_N_M, row.G1_N_R, row.G1_S),
            Crowd(theme, row.G2_C_M, row.G2_C_R, row.G2_N_M, row.G2_N_R, row.G2_S),
            Crowd(theme, row.G3_C_M, row.G3_C_R, row.G3_N_M, row.G3_N_R, row.G3_S),
        ];
        if (Bosses(stageNo, stageTheme) is { Count: > 0 } bosses) groups.Add(bosses);
        // Without an enemy the stage would never end.
        if (groups.TrueForAll(group => group.Count == 0)) groups[0].Add(MakeSpawnInfo(theme, cM, ACTOR_SIZE.s));
        return groups;
    }

    public static ENEMY_THEME_TYPE GetEnemyTheme(string stageTheme)
    {
        if (Enum.TryParse<ENEMY_THEME_TYPE>(stageTheme, ignoreCase: true, out var theme)) return theme;
        LogEx.E(Log.to, "알수없는 테마 {0}", stageTheme);
        return ENEMY_THEME_TYPE.dosan;
    }

    static List<SpawnInfo> Crowd(ENEMY_THEME_TYPE theme, int cMs, int cRs, int nMs, int nRs, int skies)
    {
        var group = new List<SpawnInfo>();
        foreach (var (type, count) in ((ENEMY_BATTLE_TYPE, int)[])[(cM, cMs), (cR, cRs), (nM, nMs), (nR, nRs), (s, skies)])
            for (var i = 0; i < count; i++) group.Add(MakeSpawnInfo(theme, type, ACTOR_SIZE.s));
        return group;
    }

    /// <summary>Whoever comes to every tenth, hundredth and thousandth stage. The greatest of them is the boss.</summary>
    static List<SpawnInfo> Bosses(int stageNo, string stageTheme)
    {
        var (hell, bosses) = (PrimTools.ToEnum<THEME_TYPE>(stageTheme, ignoreCase: true), new List<SpawnInfo>());
        foreach (var stagePer in (int[])[10, 100, 1000])
            if (EnemySpecialSpawn.GetEnemyIDsPerN(hell, stageNo, stagePer) is { Length: > 0 } id) bosses.Add(MakeSpawnInfo(id));
        if (bosses.Count > 0) bosses[^1] = bosses[^1] with { boss = true };
        return bosses;
    }

    public static SpawnInfo MakeSpawnInfo(ENEMY_THEME_TYPE eTheme, ENEMY_BATTLE_TYPE battleType, ACTOR_SIZE size) =>
        MakeSpawnInfo(((int)eTheme + (int)battleType + (int)size).ToString(CultureInfo.InvariantCulture));

    /// <summary>The last digit of an enemy's id is his size.</summary>
    public static SpawnInfo MakeSpawnInfo(string enemyID) => new(enemyID, (ACTOR_SIZE)(enemyID[^1] - '0'));
}
