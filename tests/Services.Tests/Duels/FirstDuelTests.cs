/*
 * Checks when a speed boost runs and is spent in a player's first duels, which begin on the field
 * against a twin of his own team.
 */
using LanternMarch.PVP;

namespace LanternMarch.Services.Tests;

public class FirstDuelTests : StageScreenTest
{
    static void Enter()
    {
        var twin = new PvpData();
        twin.GenPvpData(Record);
        IField.In!.Begin(GAME_MODE.Pvp, twin);
    }

    /// <summary>He has a boost, and gets it back on the march.</summary>
    [Fact]
    public void The_first_three_run_at_normal_speed()
    {
        Record.tasset.spd2x = 1000;
        Assert.Equal([(2, 1), (2, 1), (2, 1), (2, 2)], Enumerable.Range(0, 4).Select(_ => (March(), Duel())));

        float March()
        {
            Begin();
            Play(1);
            return GTimer.speed;
        }

        float Duel()
        {
            Enter();
            PlayUntil(() => Logic_GamePvp.In.isReady);
            return GTimer.speed;
        }
    }

    [Fact]
    public void Whoever_reads_how_it_went_spends_no_boost()
    {
        Record.tasset.spd2x = 1000;
        // The first three duels run without the boost, so it takes a fourth to have one that could
        // still be spent after the end.
        for (var i = 0; i < 4; i++) Enter();
        PlayUntil(() => Logic_GamePvp.In.isReady);
        Logic_GamePvp.In.BattleOver(isWin: true);
        var left = Record.tasset.spd2x;
        Play(5);
        Assert.Equal(left, Record.tasset.spd2x);
    }
}
