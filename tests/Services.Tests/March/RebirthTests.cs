/*
 * Tests that a rebirth, which sets the run back to stage 1, holds its own against a fight, a fresh
 * win, an offline reward, a changed clock or a duel. BeReborn starts one and plays until the count
 * of rebirths has risen. The field then stays empty until RequestThemeStart, after which NextStage
 * waits for the new run.
 */
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class RebirthTests : MarchTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_rebirth_ends_the_run_in_the_middle_of_a_fight(bool hasJustWon)
    {
        Begin(stage: 100);
        if (hasJustWon) Fell(ACTOR_TAG.ENEMY);
        BeReborn();
        Assert.Equal((1, 1), (Run.stage, Record.playInfo.totalSamCount));
        Assert.Empty(Field.actors);

        Logic_Network.In.RequestThemeStart("dosan");
        Assert.Equal(1, NextStage());
    }

    [Fact]
    public void What_an_absence_brought_takes_nobody_out_of_his_rebirth()
    {
        Begin(stage: 200);
        BeReborn();
        Logic_Network.In.RequestThemeStart("dosan");
        NextStage();
        Run.MoveStage(150);

        LocalData.data.loginCache.SaveTimeOn(TimeSvr.NowJs);
        // The player left an hour before he came back, so there is an absence to reward.
        LocalData.data.loginCache.SaveTimeOff(TimeSvr.NowJs - 3600 * TimeTools.ONE_SEC_MIL);
        Assert.True(Logic_OfflineMode.In.CheckAndTakeOfflineReward());
        BeReborn(); // before the reply
        Assert.Empty(Field.actors);
    }

    [Fact]
    public void An_absence_that_a_wrong_clock_saw_is_forgotten_with_it()
    {
        Begin(stage: 200);
        BeReborn();
        Assert.False(Logic_OfflineMode.In.CheckAndTakeOfflineReward());
        LookAway(TimeSpan.FromHours(2));
        LookAway(TimeSpan.FromDays(-1));
        Logic_Network.In.RequestThemeStart("dosan");
        // The two hours away were followed by a clock set back a day, so they must not carry the
        // new run beyond stage 1.
        Assert.Equal(1, NextStage());
        Play(1);
    }

    void BeReborn()
    {
        // The count is taken first, so the wait also works for a second rebirth within one test.
        var rebirths = Record.playInfo.totalSamCount;
        Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        PlayUntil(() => Record.playInfo.totalSamCount > rebirths);
        Play(0.1);
    }

    [Fact]
    public void No_run_ends_in_the_middle_of_another_fight()
    {
        Begin(stage: 100);
        Field.InitMode(GAME_MODE.Pvp);
        Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        // Read straight after the call: the request is refused at once, without any time played.
        Assert.False(Logic_Samsara.In.isSamsaraProcessing);
    }

    [Fact]
    public void No_duel_takes_a_ticket_while_a_run_ends()
    {
        Begin(stage: 200);
        var tickets = Record.tickets[TicketKind.pvp].CalcTotalCount(TimeSvr.NowJs);
        Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: true);
        Logic_Network.In.RequestPvpEnter();
        Play(1);
        Assert.Equal(tickets, Record.tickets[TicketKind.pvp].CalcTotalCount(TimeSvr.NowJs));
    }
}
