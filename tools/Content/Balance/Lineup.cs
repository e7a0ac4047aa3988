/*
 * Turns table rows into the fighters of one stage: Hunters scales each marching hunter by levels
 * and bonuses, and Enemies lays out the stage's groups and bosses. Both build on Make, which
 * copies a row's base figures, and then set the moves themselves. They are lazy and make new
 * fighters each time they are enumerated, so a caller has to put them in a list before a fight, as
 * Player does.
 */
using LanternMarch.Tables;
using static LanternMarch.ENEMY_BATTLE_TYPE;
using static LanternMarch.STAT;

namespace LanternMarch.Content;

/// <summary>Who stands in a stage of the model, and how strong.</summary>
sealed class Lineup(TableBook book)
{
    readonly Dictionary<string, Actor.Data> actors = book.Get<Actor.DataSet>().data;
    readonly Dictionary<string, ActorAction.Data> actions = book.Get<ActorAction.DataSet>().data;
    readonly Rules.Data rules = book.Get<Rules.DataSet>().data;
    readonly Themes.Data hell = book.Get<Themes.DataSet>().data["dosan"];

    /// <summary>How often a skill hits one enemy, and how wide around its target.</summary>
    static readonly Dictionary<STAT, (double Hits, double Width)> skillShapes = new()
    {
        [DARKKNIGHT_ACTIVE_01] = (1, 1.8), [DARKKNIGHT_ACTIVE_02] = (1, 0), [ASSASSIN_ACTIVE_01] = (3, 0), [ASSASSIN_ACTIVE_02] = (3, 1.5),
        [EXORCIST_ACTIVE_01] = (8, 2), [VOODOODOCTOR_ACTIVE_02] = (1, 3),
    };

    public IEnumerable<Fighter> Hunters(Company company)
    {
        foreach (var (id, soulLevel) in company.SoulLevels)
        {
            if (!UserData.Hunters.CanCombat(id)) continue;
            var row = actors[id];
            // Soul level 1 without a team bonus gives the power 0 and so the factor 1. Only whole
            // team levels count: level 5 with a bonus of 2.7 gives the power 4 + 2 = 6.
            var growth = Math.Pow(1 + rules.soulLvIncRatio, soulLevel - 1 + Math.Truncate(company.Shared(TEAM_LV_UP)))
                * Math.Pow(1 + rules.samLvIncRatio, company.RebirthLevels[id]);
            double Raised(double value, STAT own, STAT team) => value * growth * (1 + company.Bonus(id, own, team) * 0.01);

            var hunter = Make(row, 1, row.rail_x);
            hunter.Atk = Raised(row.atk, ATK, TEAM_ATK);
            hunter.Def = Raised(row.def, DEF, TEAM_DEF);
            hunter.Hp = Raised(row.hp, MAXHP, TEAM_HP);
            hunter.CritRate = Math.Min(rules.maxCritical, row.crit_rat + company.Bonus(id, CRIT_RATE, TEAM_CRIT_RATE));
            // Make has already set the base factor and attack speed, so these bonuses are added,
            // while attack, defence, health and critical rate are set anew from the row.
            hunter.CritFactor += company.Bonus(id, CRIT_DMG, TEAM_CRIT_DMG) * 0.01;
            hunter.AttackSpeed += company.Bonus(id, ATK_SPD, TEAM_ATK_SPD);
            // Moves without damage are dropped so that they take no turn. At least one must
            // remain, because Fighter.Strike divides by the number of moves.
            hunter.Moves = [.. row.stepsInStage.Select(step => Move(actions[step], company)).Where(move => move.Damage > 0)];
            yield return hunter;
            foreach (var skeleton in Summoned(id, hunter, company)) yield return skeleton;
        }
    }

    public IEnumerable<Fighter> Enemies(int stage)
    {
        // Stages up to 50 have their own row; later ones go round rows 50 to 59, so stage 60 takes
        // row 50 and stage 69 row 59.
        var crowd = book.Get<EnemySpawn.DataSet>().data[stage <= 50 ? stage : stage % 10 + 50];
        // The order must match the columns in each group below, since a count's position picks its
        // type.
        ENEMY_BATTLE_TYPE[] types = [cM, cR, nM, nR, s];
        int[][] groups =
        [
            [crowd.G1_C_M, crowd.G1_C_R, crowd.G1_N_M, crowd.G1_N_R, crowd.G1_S],
            [crowd.G2_C_M, crowd.G2_C_R, crowd.G2_N_M, crowd.G2_N_R, crowd.G2_S],
            [crowd.G3_C_M, crowd.G3_C_R, crowd.G3_N_M, crowd.G3_N_R, crowd.G3_S],
        ];
        foreach (var (g, counts) in groups.Index())
        {
            var ids = counts.SelectMany((count, i) => Enumerable.Repeat($"{(int)ENEMY_THEME_TYPE.dosan + (int)types[i]}", count)).ToArray();
            // Spreads a group evenly without touching its ends: three enemies get the parts 1/4,
            // 1/2 and 3/4, which Enemy turns into 1, 2 and 3 units past the group's place.
            foreach (var (i, id) in ids.Index()) yield return Enemy(id, stage, g + 1, (i + 1.0) / (ids.Length + 1));
        }
        if (stage < 50) yield break;
        // Several rows can match one stage, and each adds its boss unless the id is empty. Whether
        // the stage is an even or odd multiple picks the column: for a key of 10, stage 70 is the
        // seventh and takes the odd one.
        foreach (var (per, row) in book.Get<EnemySpecialSpawn.DataSet>().data)
            if (stage % per == 0 && (stage / per % 2 == 0 ? row.dosan_even_g4 : row.dosan_odd_g4) is { Length: > 0 } boss)
                yield return Enemy(boss, stage, 4, 0.5);
    }

    /// <summary>Within four units of its group's place.</summary>
    Fighter Enemy(string id, int stage, int group, double part)
    {
        var row = actors[id];
        var size = row.size == ACTOR_SIZE.s ? 1 : rules.enemyStatPerSize[(int)row.size];
        var enemy = Make(row, Math.Pow(1 + hell.enemyBalance * 0.01, stage - 1) * size, group * rules.enemySpawnDistance + 4 * part);
        enemy.IsEnemy = true;
        // With a width of 0 the strict comparison in Fighter.Strike never holds, so a blow hurts
        // its victim alone.
        enemy.Moves = [.. row.stepsInStage.Select(step => new Move(actions[step].dmgValues.Sum() * 0.01, 0))];
        return enemy;
    }

    /// <summary>Skills without a shape do no damage, or the model leaves them out.</summary>
    Move Move(ActorAction.Data action, Company company)
    {
        if (action.actionType == ACTION_TYPE.normal) return new(action.dmgValues.Sum() * 0.01, 0);
        // A skill that isn't listed gets zero hits, and Hunters then drops the move for its zero
        // damage.
        var (hits, width) = skillShapes.GetValueOrDefault(action.statID);
        return new(company.Power(action.skillID) * hits * 0.01, width);
    }

    IEnumerable<Fighter> Summoned(string id, Fighter master, Company company)
    {
        if (id != UserData.Hunters.voodooDoctor) yield break;
        var share = company.Power(UserData.Skills.GetInitSkillId(id)) * 0.01;
        // The growth of 1 leaves speed, reach and critical figures as in the row. Attack, defence
        // and health are then shares of the master's raised ones, so he must be finished before
        // this runs.
        var skeleton = Make(actors[MonsterActors.Summoned], 1, master.X + 2);
        (skeleton.Atk, skeleton.Def, skeleton.Hp) = (master.Atk * share, master.Def * share, master.Hp * share);
        skeleton.Moves = [new(1, 0)];
        yield return skeleton;
    }

    Fighter Make(Actor.Data row, double growth, double x) => new()
    {
        X = x, Atk = row.atk * growth, Def = row.def * growth, Hp = row.hp * growth, Speed = row.mov_spd, Reach = row.atk_rng,
        AttackSpeed = row.atk_spd, CritRate = row.crit_rat, CritFactor = rules.criticalDmgBonus + row.crit_dmg * 0.01,
        Dodge = row.dod_rat, Accuracy = row.acc_rat, DefPen = row.def_pen,
        InSky = row.location == LOCATION.SKY, ReachesSky = row.attackLocation.HasFlag(LOCATION.SKY),
    };
}
