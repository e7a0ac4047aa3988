using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>
/// The crowds of each stage, three one behind the other. Common ones are m (melee) and r (ranged), noble ones M and R, and
/// s waits in the sky. From stage 51 on, the last ten repeat.
/// </summary>
static class EnemySpawnTable
{
    const string Crowds = """
        m m mm
        mm m m
        m r mm
        mm mr m
        r mm mr

        mm M m
        mr mm r
        mmm r mm
        mr mr mm
        mm mm Mr

        m mm mmr
        mr rr mm
        mmm M r
        rr mm mr
        mm mr Mm

        mmm rr m
        mr M mr
        mm mmm R
        mmr mm rr
        mM rr MR

        mm mmr mm
        rr mmm mr
        M mr Mm
        mmm rrr m
        mr R mmm

        mm Mr mmr
        rrr mm M
        mmm mmm r
        mr MR mm
        mmr rr MM

        mm mr mmm
        rr Mm mr
        mmm R mmr
        mr mmm M
        s mm mr

        mm sr Mm
        mmr mm s
        M rr mms
        mmm sr R
        mr ss MMm

        mmm rr mm
        ms Mr mmr
        rrr mmm s
        mr RR mm
        mms M mmr

        mmm ss Mr
        rr mMm sr
        mmm mmr R
        ms rr MMm
        mmr sr MR

        mmm mr sm
        Mr mms mm
        rr mmm Ms
        mmr R mms
        mM ss mmr

        mmm rrr Ms
        ms MR mmm
        mmr sr Mm
        mmm Mr ssr
        """;

    public static void Fill(TableBook book)
    {
        foreach (var (index, crowds) in Crowds.Split('\n', StringSplitOptions.RemoveEmptyEntries).Index())
        {
            int Count(int group, char who) => crowds.Split(' ')[group].Count(letter => letter == who);
            book.Get<EnemySpawn.DataSet>().data.Add(index + 1, new()
            {
                stageNo = index + 1,
                G1_C_M = Count(0, 'm'), G1_C_R = Count(0, 'r'), G1_N_M = Count(0, 'M'), G1_N_R = Count(0, 'R'), G1_S = Count(0, 's'),
                G2_C_M = Count(1, 'm'), G2_C_R = Count(1, 'r'), G2_N_M = Count(1, 'M'), G2_N_R = Count(1, 'R'), G2_S = Count(1, 's'),
                G3_C_M = Count(2, 'm'), G3_C_R = Count(2, 'r'), G3_N_M = Count(2, 'M'), G3_N_R = Count(2, 'R'), G3_S = Count(2, 's'),
            });
        }
    }
}
