using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Battle;

// All stand there from the start: the team, and each group a stretch behind the last.
public sealed partial class StageNormal
{
    const float Sky = 1.3f;

    static void PlaceTeam(string theme)
    {
        var team = Logic_UserTeam.In.userTeam;
        team.inBattles.Clear();
        foreach (var hunter in UserDataMan.data.hPresets.GetPreset(theme) ?? []) Placing.PlaceHunter(hunter, team);
    }

    static void PlaceEnemies(List<List<SpawnInfo>> groups)
    {
        for (var i = 0; i < groups.Count; i++)
            foreach (var enemy in groups[i])
            {
                var x = (i + 1) * Rules.Db.data.enemySpawnDistance + Rands.Range(0f, 4f);
                Placing.PlaceEnemy(enemy.enemyID, enemy.size, enemy.boss, new Vector3(x, HeightOf(enemy), 0));
            }
    }

    static float HeightOf(SpawnInfo enemy) => Tables.Actor.Db.data[enemy.enemyID].location == LOCATION.SKY ? Sky : enemy.size switch
    {
        ACTOR_SIZE.u => -2.5f,
        ACTOR_SIZE.l => -1.5f,
        ACTOR_SIZE.m => Rands.Range(-2.5f, -1.5f),
        _ => Rands.Range(-2.5f, -0.9f),
    };
}
