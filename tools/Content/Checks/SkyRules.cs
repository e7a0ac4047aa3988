using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

static class SkyRules
{
    /// <summary>The first hunters can't hit flying enemies: a stage with one would be lost.</summary>
    public static IEnumerable<Fault> NobodyFliesBeforeAShooterMarches(WrittenTables t)
    {
        var shooter = Balance.JoiningStages.Where(joins => HunterActors.IsShooter(joins.Key)).Min(joins => joins.Value);
        return t.Rows<EnemySpawn.Data>()
            .Where(row => row.Data.stageNo <= shooter && row.Data.G1_S + row.Data.G2_S + row.Data.G3_S > 0)
            .Select(row => row.Wrong($"nobody may be in the sky up to stage {shooter}"));
    }
}
