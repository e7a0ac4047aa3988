using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>Puts fighters on the field.</summary>
public static class Placing
{
    /// <summary>A hunter of the player's team, with all that the record gives him.</summary>
    public static Actor PlaceHunter(string id, TeamStage team)
    {
        var (record, row) = (UserData.UserDataMan.data, Tables.Actor.Db.data[id]);
        var actor = Pop(row.prefabName, StageMan.In.allyHolder);
        actor.team = team;
        actor.SetBoss(false);
        var isBringer = id == UserData.Hunters.bringer;

        var (weapons, skills) = (new WeaponHandler(), new SkillHandler());
        if (!isBringer && record.hunters.GetEquipWeapon(id) is { Length: > 0 } weapon)
        {
            weapons.SetWeapons(record.weapons.ExportWeaponsOf(id));
            weapons.Equip(weapon);
            actor.ChangeEquipmentRender(id, weapon);
        }
        skills.SetSkills(((SkillContainer)team.teamData.containers[TeamDataType.skill]).GetSkillDatas(id));
        actor.data.InitStage(new(new(id, record.hunters.GetSoulLv(id), record.hunters.GetSamsaraLv(id))), weapons, skills);

        Place(actor, GAME_MODE.Normal, ACTOR_TAG.ALLY, ACTOR_SIZE.s, row.GetStageStartPosition(), new NStat.Stat_Battle_Hunter(),
            isBringer ? BattleStatus.Bystander : new BattleStatus());
        team.inBattles[id] = actor;
        return actor;
    }

    /// <summary>An enemy of the present stage.</summary>
    public static Actor PlaceEnemy(string id, ACTOR_SIZE size, bool isBoss, Vector3 place)
    {
        var actor = Pop(Tables.Actor.Db.data[id].prefabName, StageMan.In.enemyHolder);
        actor.SetBoss(isBoss);
        NStat.Stat_Battle stat = Tables.Themes.IsEliteTheme(UserData.UserDataMan.data.stageInfo.theme)
            ? new NStat.Stat_Battle_Enemy_Elite() : new NStat.Stat_Battle_Enemy();
        Place(actor, GAME_MODE.Normal, ACTOR_TAG.ENEMY, size, place, stat, new BattleStatus());
        return actor;
    }

    /// <summary>He stands on the field from now on, and fights the other side.</summary>
    public static void Place(Actor actor, GAME_MODE mode, ACTOR_TAG side, ACTOR_SIZE size, Vector3 place, NStat.Stat_Battle stat,
        BattleStatus status)
    {
        stat.Init(actor);
        var other = side == ACTOR_TAG.ALLY ? ACTOR_TAG.ENEMY : ACTOR_TAG.ALLY;
        actor.stage.InitStage(mode, side, other, size, place, stat, status);
        Logic_GameCommon.In.AddActorInStage(actor);
    }

    public static Actor Pop(string template, SceneObject holder) => TimeoutPoolManager.In.Pop(template, holder)!.Find<Actor>()!;
}
