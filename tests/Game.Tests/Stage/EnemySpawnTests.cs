/*
 * Tests which enemies Logic_EnemySpawn sends into a stage, using two small tables. One gives the
 * numbers for up to three groups, the other adds a fourth group at milestones. Each result is
 * written as text, with groups parted by bars and a boss marked by an exclamation mark.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class EnemySpawnTests : TableTest
{
    public EnemySpawnTests()
    {
        Fill<EnemySpawn>(new EnemySpawn.DataSet
        {
            data =
            {
                [3] = new(),
                [12] = new() { G1_C_M = 2, G1_S = 1, G2_C_R = 1, G3_N_M = 1, G3_N_R = 2 },
                [50] = new() { G1_C_M = 1, G2_C_M = 1, G3_C_M = 1 },
                [57] = new() { G1_N_R = 1, G2_N_R = 1, G3_N_R = 1 },
            },
        });
        // The keys are the steps of the milestones, and odd or even refers to the stage divided by
        // the step. Stage 100 is 10 tens, which is even and gives 111, and one hundred, which is
        // odd and gives 122. Only the last of them is the boss.
        Fill<EnemySpecialSpawn>(new EnemySpecialSpawn.DataSet
        {
            data =
            {
                [10] = new() { dosan_odd_g4 = "101", dosan_even_g4 = "111" },
                [100] = new() { dosan_odd_g4 = "122" },
                [1000] = new() { dosan_odd_g4 = "103" },
            },
        });
    }

    /// <summary>From stage 51 on, the last ten rows repeat. An empty stage gets an enemy, as it would never end without one.</summary>
    [Theory]
    [InlineData(3, "dosan", "100 |  | ")]
    [InlineData(12, "hanbing", "200 200 240 | 210 | 220 230 230")]
    [InlineData(50, "dosan", "100 | 100 | 100 | 101!")]
    [InlineData(50, "pungdo", "500 | 500 | 500")]
    [InlineData(57, "dosan", "130 | 130 | 130")]
    [InlineData(137, "dosan", "130 | 130 | 130")]
    [InlineData(100, "dosan", "100 | 100 | 100 | 111 122!")]
    [InlineData(1000, "dosan", "100 | 100 | 100 | 111 103!")]
    public void Each_stage_has_its_crowds_and_milestones_a_boss(int stage, string hell, string crowds)
    {
        var groups = Logic_EnemySpawn.GetSpawnLists(stage, hell)
            .Select(group => string.Join(' ', group.Select(enemy => enemy.enemyID + (enemy.boss ? "!" : ""))));
        Assert.Equal(crowds, string.Join(" | ", groups));
    }
}
