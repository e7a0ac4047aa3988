using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Battle;

/// <summary>A floor of the temple: the player's team against its master and his servants. Started with his health in percent.</summary>
public sealed class StageDun : StageFight
{
    protected override IFight Fight => Logic_GameDun.In;
    protected override Vector3 CameraStart => new(5, -0.4f, -20);
    protected override UIID ScreenId => UIID.Pan_StageDun;

    protected override UIObject? SetUp(object? param)
    {
        BackgroundGenerator.In.GenerateBackgroundDun(StageMan.In.backgroundHolder);
        var team = GenerateUserTeam();
        Logic_GameDun.In.StartDungeon(team, _GenerateEnemies((float)param!));
        return UIID.Pop_DunReady.Open();
    }

    static TeamDun GenerateUserTeam()
    {
        var (record, march) = (UserDataMan.data, Logic_UserTeam.In.userTeam);
        var team = new TeamDun(march.teamData);
        team.SetTeamInfo(record.teamInfo.curEmblem, record.stageInfo.GetTeamRank(), record.teamInfo.curTitle);
        var weapons = record.wPresets.GetPreset(WPresets.Kind.dun);
        foreach (var id in record.hPresets.GetPreset(HPresets.Kind.dun) ?? [])
        {
            var weapon = weapons?.FindWeaponOf(id) ?? record.hunters.GetEquipWeapon(id);
            // As in a duel: without the Blaze, and with the steps for such fights.
            Placing.PlaceHunter(team, HunterGear.FromRecord(id, march, soulLv: 0, weapon), GAME_MODE.Pvp, ACTOR_TAG.ALLY,
                Tables.Actor.Db.data[id].GetStageStartPosition(), new NStat.Stat_Battle_Dun());
        }
        return team;
    }

    static Actor _GenerateEnemies(float percent)
    {
        var dun = Logic_GameDun.In;
        dun.GenerateEnemyInfos(dun.curLv, LocalData.data.gameCache.dunTheme);
        foreach (var info in dun.spawnInfos)
            _GenerateEnemey(info, dun.curLv, new Vector3(Rands.Range(16f, 19f), Placing.PickHeight(), 0));
        var boss = _GenerateEnemey(dun.bossInfo!, dun.curLv, new Vector3(Rands.Range(20f, 21f), Constant.MAP.LAND_CENTER_Y, 0));
        boss.battle.stat.stat[STAT.HP] *= percent * 0.01;
        // Otherwise the first blow would seem to bring all the wounds of the last fight.
        boss.battle._hpBar.UpdateHPBar(percent * 0.01f);
        return boss;
    }

    static Actor _GenerateEnemey(SpawnInfo spawnInfo, int lv, Vector3 pos)
    {
        var row = Tables.Actor.Db.data[spawnInfo.enemyID];
        if (row.location == LOCATION.SKY) pos.Y = Constant.MAP.SKY_ACTOR_Y;
        return Placing.PlaceEnemy(row.actorID, spawnInfo.size, isBoss: false, pos, new NStat.Stat_Battle_Enemy_Dun(lv, row.eBattleType));
    }
}
