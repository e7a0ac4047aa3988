/*
 * Puts both sides on the field as a stage is set up. PlaceTeam empties inBattles and places the
 * hunters of the theme's preset, or nobody if there is none. PlaceEnemies walks through the groups
 * in order, and HeightOf picks the y for each enemy, where flying counts before size.
 */
using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.Battle;

// All stand there from the start: the team, and each group a stretch behind the last.
public sealed partial class StageNormal
{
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
                // With an enemySpawnDistance of 10, the first group stands from 10 to 14 and the
                // second from 20 to 24.
                var x = (i + 1) * Rules.Db.data.enemySpawnDistance + Rands.Range(0f, 4f);
                Placing.PlaceEnemy(enemy.enemyID, enemy.size, enemy.boss, new Vector3(x, HeightOf(enemy), 0));
            }
    }

    static float HeightOf(SpawnInfo enemy) => enemy.size switch
    {
        _ when Tables.Actor.Db.data[enemy.enemyID].location == LOCATION.SKY => MAP.SKY_ACTOR_Y,
        ACTOR_SIZE.u => MAP.LAND_MIN_Y,
        ACTOR_SIZE.l => MAP.LAND_CENTER_Y,
        ACTOR_SIZE.m => Rands.Range(MAP.LAND_MIN_Y, MAP.LAND_CENTER_Y),
        _ => Placing.PickHeight(),
    };
}
