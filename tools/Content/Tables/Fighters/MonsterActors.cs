using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Every enemy in four sizes, the king of the thousandth stage, and what the mask shaman calls up.</summary>
static class MonsterActors
{
    public const string Summoned = "voodooSkeleton";

    public static void Fill(TableBook book)
    {
        foreach (var monster in Monsters.All)
            foreach (var size in Enum.GetValues<ACTOR_SIZE>())
                Add(book, Make(book, monster, size));

        var king = Make(book, Monsters.King, ACTOR_SIZE.u);
        (king.prefabName, king.eBattleType) = (Templates.NameOf(Monsters.King.Skeleton), ENEMY_BATTLE_TYPE.nM);
        Add(book, king);
        Add(book, MakeSummoned(book));
    }

    static string PrefabOf(Monster monster, ACTOR_SIZE size) =>
        Templates.NameOf(monster.Skeleton) + (size == ACTOR_SIZE.s ? "" : $"_{size}");

    public static string SpineOf(Monster monster) => monster == Monsters.King ? monster.IdOf(ACTOR_SIZE.u) : monster.IdOf(ACTOR_SIZE.s);

    static Actor.Data Make(TableBook book, Monster monster, ACTOR_SIZE size)
    {
        var figures = Balance.Enemies[monster == Monsters.King ? ENEMY_BATTLE_TYPE.nM : monster.Part];
        var row = figures.Give(new()
        {
            actorID = monster.IdOf(size),
            prefabName = PrefabOf(monster, size),
            spineID = SpineOf(monster),
            nameLangID = (size < ACTOR_SIZE.l ? monster.Name : monster.LargeName).In(book),
            actorType = ACTOR_TYPE.ENEMY,
            location = monster.Part == ENEMY_BATTLE_TYPE.s ? LOCATION.SKY : LOCATION.LAND,
            attackLocation = monster.IsShooter ? LOCATION.BOTH : LOCATION.LAND,
            attackType = monster.IsShooter ? ATTACK_TYPE.RANGE : ATTACK_TYPE.MELEE,
            eThemeType = monster.Hell,
            eBattleType = monster.Part,
            size = size,
            stepsInStage = MonsterActions.StepsOf(monster),
            stepsInPvp = MonsterActions.StepsOf(monster),
            rail_y = -1.2f,
        });
        row.atk_rng = (monster.Reach ?? figures.Reach) + Balance.ReachPerSize * (int)size;
        row.mov_spd *= 1 - Balance.SlownessPerSize * (int)size;
        if (size is ACTOR_SIZE.m or ACTOR_SIZE.l) (row.hp, row.atk) = (row.hp * Balance.BossHealth, row.atk * Balance.BossAttack);
        return row;
    }

    static Actor.Data MakeSummoned(TableBook book) => Balance.Summoned.Give(new()
    {
        actorID = Summoned,
        prefabName = Templates.NameOf(Summoned),
        spineID = Summoned,
        nameLangID = book.Say("Borrowed Skeleton", "빌려 온 해골"),
        actorType = ACTOR_TYPE.SUMMON,
        location = LOCATION.LAND,
        attackLocation = LOCATION.LAND,
        attackType = ATTACK_TYPE.MELEE,
        eThemeType = ENEMY_THEME_TYPE.none,
        eBattleType = ENEMY_BATTLE_TYPE.none,
        stepsInStage = [MonsterActions.AttackOf(Summoned)],
        stepsInPvp = [MonsterActions.AttackOf(Summoned)],
        rail_y = -1.2f,
    });

    static void Add(TableBook book, Actor.Data row) => book.Get<Actor.DataSet>().data.Add(row.actorID, row);
}
