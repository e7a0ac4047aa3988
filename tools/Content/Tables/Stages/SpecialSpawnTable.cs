using LanternMarch.Tables;
using static LanternMarch.ENEMY_BATTLE_TYPE;
using static LanternMarch.ENEMY_THEME_TYPE;

namespace LanternMarch.Content;

/// <summary>Who waits at the end of every tenth, hundredth and thousandth stage, in turns.</summary>
static class SpecialSpawnTable
{
    public static void Fill(TableBook book)
    {
        Add(book, 10, ACTOR_SIZE.m, odd: cM, even: nR);
        Add(book, 100, ACTOR_SIZE.l, odd: nM, even: s);
        Add(book, 1000, ACTOR_SIZE.u, odd: null, even: nM);
    }

    /// <summary>Null in place of a part stands for the king.</summary>
    static void Add(TableBook book, int stages, ACTOR_SIZE size, ENEMY_BATTLE_TYPE? odd, ENEMY_BATTLE_TYPE? even)
    {
        string Boss(ENEMY_THEME_TYPE hell, ENEMY_BATTLE_TYPE? part) => (part is { } played ? Monsters.Find(hell, played) : Monsters.King).IdOf(size);

        book.Get<EnemySpecialSpawn.DataSet>().data.Add(stages, new()
        {
            stagePer = stages,
            dosan_odd_g4 = Boss(dosan, odd),
            dosan_even_g4 = Boss(dosan, even),
            ice_odd_g4 = Boss(hanbing, odd),
            ice_even_g4 = Boss(hanbing, even),
            gumsu_odd_g4 = Boss(gumsu, odd),
            gumsu_even_g4 = Boss(gumsu, even),
            hwatang_odd_g4 = Boss(hwatang, odd),
            hwatang_even_g4 = Boss(hwatang, even),
            pungdo_odd_g4 = Boss(pungdo, odd),
            pungdo_even_g4 = Boss(pungdo, even),
        });
    }
}
