/*
 * Tests how the battle's speed is chosen from bought time, boosts by the clock and the player's
 * wish to walk. Pace gathers mode, speed and both remaining times, so one comparison shows what
 * runs and what it spends. Begin starts the march and Play lets the seconds pass that use the time
 * up.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using static LanternMarch.Logic_BattleSpeed.SpdBufMode;

namespace LanternMarch.Services.Tests;

public class BoostTests : MarchTest
{
    static (Logic_BattleSpeed.SpdBufMode, float, long, long) Pace =>
        (Logic_BattleSpeed.In.bufMode, GTimer.speed, Record.tasset.spd2x, Record.tasset.spd3x);

    [Fact]
    public void The_best_boost_runs_out_first()
    {
        var reported = new DicLong();
        // Adds up the spent time from the requests, since it may be reported in several parts.
        ServerMan.In.AddListener(PID.ConsumeTAsset, (_, req) => reported.AddVals(((ConsumeTAssetReq)req).tasset));
        (Record.tasset.spd2x, Record.tasset.spd3x) = (5, 2);
        Assert.Equal(0, GTimer.speed);
        Begin();
        Play(1.5);
        // With both kinds at hand the threefold one is spent first: 2 becomes 1 and the 5 stay
        // whole.
        Assert.Equal((x3Ta, 3, 5, 1), Pace);
        Play(3);
        Assert.Equal((x2Ta, 2, 4, 0), Pace);
        Play(6);
        Assert.Equal((none, 1, 0, 0), Pace);
        Assert.Equal((5, 2), (reported["spd2x"], reported["spd3x"]));
    }

    [Fact]
    public void Who_wants_to_walk_walks_and_spends_nothing()
    {
        Record.tasset.spd2x = 5;
        Begin();
        Logic_BattleSpeed.In.ToggleForceChange();
        Play(3);
        Assert.Equal((x1Force, 1, 5, 0), Pace);
        Logic_BattleSpeed.In.ToggleForceChange();
        Play(1.5);
        Assert.Equal((x2Ta, 2, 4, 0), Pace);
    }

    [Fact]
    public void Who_walked_at_the_last_end_of_the_game_still_walks()
    {
        var folder = Directory.CreateTempSubdirectory();
        var settings = Path.Combine(folder.FullName, "settings.json");
        // A real file is needed, because the choice must outlast the settings held in memory.
        Settings.Open(settings);
        Record.tasset.spd2x = 5;
        Begin();
        Logic_BattleSpeed.In.ToggleForceChange();
        Logic_BattleSpeed.In.Object.Destroy();
        // Lets the destruction take effect before Init makes the next one.
        Play();
        // What a killed game leaves.
        Settings.Open(settings);
        Logic_BattleSpeed.In.Init();
        Begin();
        Play(1.5);
        Assert.Equal((x1Force, 1, 5, 0), Pace);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void While_the_game_pauses_the_battle_stands_whatever_changes()
    {
        Record.tasset.spd2x = 5;
        Begin();
        Logic_BattleSpeed.In.ToggleForceChange();
        AppMan.In.PauseGamePlay(true);
        Record.tasset.spd2x = 0;
        // Choosing a mode during the pause must not set the timer going; the choice shows when the
        // pause ends.
        Logic_BattleSpeed.In.SetSuitableMode(true);
        Assert.Equal(0, GTimer.speed);
        AppMan.In.PauseGamePlay(false);
        Assert.Equal((none, 1, 0, 0), Pace);
    }

    [Fact]
    public void A_boost_by_the_clock_goes_before_bought_time()
    {
        Record.tasset.spd2x = 5;
        // Dates the purchase back so that three seconds remain: with a resetVal of 60 it would be
        // 57 seconds ago, times 1000 for milliseconds.
        Record.shopInfo.RecordBought(Shop.USERBUFF_SPD3X, TimeSvr.NowJs - (Shop.Get(Shop.USERBUFF_SPD3X)!.resetVal - 3) * 1000);
        Begin();
        UserBuffMan.In.Watch();
        Play(1.5);
        Assert.Equal((x3Ub, 3, 5, 0), Pace);
        Play(4);
        // After 5.5 seconds the three are over, and the bought time takes its turn.
        Assert.Equal((x2Ta, 2), (Pace.Item1, Pace.Item2));
    }
}
