using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>
/// The crowds of each stage, three one behind the other. Common ones are m (melee) and r (ranged), noble ones M and R, and
/// s waits in the sky. From stage 51 on, the last ten repeat.
/// </summary>
static class EnemySpawnTable
{
    const string Crowds = """
        m mm mm
        mm m mm
        m mr mm
        mm mr m
        r mm mmr

        mm M mm
        mr mm mr
        mmm r mm
        mr mmm r
        mm mm Mr

        mm mm mmr
        mr mrr mm
        mmm M mr
        rr mmm mr
        mm mr Mm

        mmm rr mm
        mr Mm rr
        mmm mmm r
        mmr mm R
        mm Mr mmr

        mmm mr mm
        rr mmm Mr
        mm mrr mm
        mmr R mmm
        mm Mm rrr

        mmmm rr mm
        mr mR mmm
        M mmr mmr
        rrr mmm mmr
        mm MR mmr

        mmm mr mmr
        rr Mm mmm
        mmr mmmm R
        mm rrr Mm
        s mmm mmr

        mm sr Mmm
        mmmr ss mm
        M rr mmms
        mmm srr Rm
        mmr Ms mmR

        mmmm rr mms
        ss Mm mmrr
        mmrr mmm sR
        mmm ssr Mr
        Mr mmmm ss

        mmss rrr mmm
        mmmr MR ms
        rrr mmms Mm
        mmmm ss mmrr
        mmm ssr mm

        mmmm srr Mm
        mmrr mmmm sR
        Mm ssr mmmr
        mmmss rrr Mm
        mmmm MR ssr

        rrr mmmm Mss
        mmmr ssm MR
        mmmm mmrr sss
        MR mmss mmrr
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
