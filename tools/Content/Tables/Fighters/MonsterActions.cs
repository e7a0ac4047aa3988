using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>What enemies do: one attack, and for some a skill after every second one.</summary>
static class MonsterActions
{
    public static string AttackOf(string spine) => $"{spine}_attack_01";
    public static string SkillOf(string spine) => $"{spine}_skill_01";
    public static string SkillShotOf(Monster monster) => monster.Skeleton + "Skill";

    public static string[] StepsOf(Monster monster)
    {
        var spine = MonsterActors.SpineOf(monster);
        return monster.HasSkill ? [AttackOf(spine), AttackOf(spine), SkillOf(spine)] : [AttackOf(spine)];
    }

    public static void Fill(TableBook book)
    {
        foreach (var monster in Monsters.All.Append(Monsters.King))
        {
            Add(book, Attack(MonsterActors.SpineOf(monster), monster));
            if (monster.HasSkill) Add(book, Skill(MonsterActors.SpineOf(monster), monster));
        }
        Add(book, Attack(MonsterActors.Summoned, Monsters.All[0]));
    }

    static ActorAction.Data Attack(string spine, Monster monster) => new()
    {
        actionID = AttackOf(spine),
        fsmState = FSM_STATE.Attack,
        damageType = monster.IsShooter ? DAMAGE_TYPE.Projectile : monster.IsHeavy ? DAMAGE_TYPE.Physics_Mace : DAMAGE_TYPE.Physics_Sword,
        projectileID = monster.IsShooter ? monster.Skeleton : "",
        dmgValues = [100],
        stepCondition = STEP_CONDITION.IsEnemyInAtkRng,
        conditionLocate = monster.IsShooter ? LOCATION.BOTH : LOCATION.LAND,
        targetPriorities = [TARGET_PRIORITY.None],
    };

    static ActorAction.Data Skill(string spine, Monster monster)
    {
        var row = Attack(spine, monster);
        row.actionID = SkillOf(spine);
        row.fsmState = FSM_STATE.Skill;
        row.actionType = ACTION_TYPE.skill;
        row.dmgValues = [140];
        if (monster.IsShooter)
        {
            row.projectileID = SkillShotOf(monster);
            (row.buffs, row.buffTime) = ([BUFF.Stun], 1);
        }
        else
            (row.buffs, row.buffTime, row.buffValue) = ([BUFF.KnockBack], 0.4f, 1.2f);
        return row;
    }

    static void Add(TableBook book, ActorAction.Data row) => book.Get<ActorAction.DataSet>().data.Add(row.actionID, row);
}
