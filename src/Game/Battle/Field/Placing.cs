using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>Puts fighters on the field.</summary>
public static class Placing
{
    /// <summary>A hunter of the player's team on the march, with all that the record gives him.</summary>
    public static Actor PlaceHunter(string id, TeamStage team)
    {
        var (hunters, row) = (UserData.UserDataMan.data.hunters, Tables.Actor.Db.data[id]);
        var isBringer = id == UserData.Hunters.bringer;
        return PlaceHunter(team, HunterGear.FromRecord(id, team, hunters.GetSoulLv(id), isBringer ? null : hunters.GetEquipWeapon(id)),
            GAME_MODE.Normal, ACTOR_TAG.ALLY, row.GetStageStartPosition(), new NStat.Stat_Battle_Hunter(),
            isBringer ? BattleStatus.Bystander : new BattleStatus());
    }

    /// <summary>A hunter of any side.</summary>
    public static Actor PlaceHunter(Team team, HunterGear gear, GAME_MODE mode, ACTOR_TAG side, Vector3 place, NStat.Stat_Battle stat,
        BattleStatus? status = null)
    {
        var id = gear.Levels.id;
        var actor = Pop(Tables.Actor.Db.data[id].prefabName, side == ACTOR_TAG.ALLY ? StageMan.In.allyHolder : StageMan.In.enemyHolder);
        actor.team = team;
        actor.SetBoss(false);

        var (weapons, skills) = (new WeaponHandler(), new SkillHandler());
        if (!string.IsNullOrEmpty(gear.Weapon))
        {
            weapons.SetWeapons(gear.Weapons);
            weapons.Equip(gear.Weapon);
            actor.ChangeEquipmentRender(id, gear.Weapon);
        }
        skills.SetSkills(gear.Skills);
        actor.data.InitStage(new(gear.Levels), weapons, skills);

        Place(actor, mode, side, ACTOR_SIZE.s, place, stat, status ?? new BattleStatus());
        team.inBattles[id] = actor;
        return actor;
    }

    /// <summary>An enemy of the present stage.</summary>
    public static Actor PlaceEnemy(string id, ACTOR_SIZE size, bool isBoss, Vector3 place) =>
        PlaceEnemy(id, size, isBoss, place, Tables.Themes.IsEliteTheme(UserData.UserDataMan.data.stageInfo.theme)
            ? new NStat.Stat_Battle_Enemy_Elite() : new NStat.Stat_Battle_Enemy());

    public static Actor PlaceEnemy(string id, ACTOR_SIZE size, bool isBoss, Vector3 place, NStat.Stat_Battle stat)
    {
        var actor = Pop(Tables.Actor.Db.data[id].prefabName, StageMan.In.enemyHolder);
        actor.SetBoss(isBoss);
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

    /// <summary>A random y on the road.</summary>
    public static float PickHeight() => Rands.Range(Constant.MAP.LAND_MIN_Y, Constant.MAP.LAND_MAX_Y);

    public static Actor Pop(string template, SceneObject holder) => TimeoutPoolManager.In.Pop(template, holder)!.Find<Actor>()!;
}

/// <summary>What a hunter brings to a fight. All of his weapons count for something, and one is in his hands.</summary>
public sealed record HunterGear(GD.Actor Levels, IEnumerable<GD.Weapon> Weapons, string? Weapon, IEnumerable<GD.Skill> Skills)
{
    /// <summary>Of a hunter of the player's, from the record.</summary>
    public static HunterGear FromRecord(string id, TeamStage team, int soulLv, string? weapon)
    {
        var record = UserData.UserDataMan.data;
        return new(new(id, soulLv, record.hunters.GetSamsaraLv(id)), record.weapons.ExportWeaponsOf(id), weapon,
            ((SkillContainer)team.teamData.containers[TeamDataType.skill]).GetSkillDatas(id));
    }
}
