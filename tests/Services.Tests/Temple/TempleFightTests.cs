/*
 * Plays fights in the temple and checks what they leave behind: the floor, the tickets, the
 * master's wounds, the field and the march that goes on afterwards. A test begins a march, goes
 * down with GoDown, and ends the fight by felling one side or by letting its time run out. The
 * march and the fight use the same field, so several tests switch between them and watch for
 * effects of the one in the other.
 */
using LanternMarch.Battle;
using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.UserData;
using static LanternMarch.ACTOR_TAG;

namespace LanternMarch.Services.Tests;

public class TempleFightTests : MarchTest
{
    static Logic_GameDun Temple => Logic_GameDun.In;

    /// <summary>
    /// The last enemy on the field; it throws if there is none, so it can be used only while a
    /// fight is on.
    /// </summary>
    static Actor Boss => Field.actors.Last(actor => actor.battle.actorTag == ENEMY);

    void GoDown(bool relay = false)
    {
        // A new record has no floor chosen yet, so the first one is taken. With relay, the fight
        // goes on with the master as the last one left him.
        if (Temple.curLv == 0) Temple.curLv = 1;
        Temple.StartDungeonWithTryState(relay);
        NextStage();
        Assert.Equal((GAME_MODE.Dun, STAGE_STATE.PLAY, SoundId.Dungeon), (Field.curMode, Field.GetCurState(), SoundMan.In.playingBgmId));
    }

    void AssertSaved()
    {
        // What is still queued has to reach the backend first, or the comparison would report
        // changes that are only on their way.
        ServerMan.In.Flush();
        Assert.Empty(Mirror.FindDifferences(Record, Saved(), TimeSvr.NowJs));
    }

    [Fact]
    public void A_floor_that_is_won_opens_the_next_and_leaves_the_field_empty()
    {
        Begin();
        GoDown();
        Fell(ENEMY);
        PlayUntil(() => Record.dungeon.maxLv == 1);
        Assert.Equal((2, 2), (Temple.curLv, Record.tickets[TicketKind.dun].CalcTotalCount(TimeSvr.NowJs)));
        Play(1);
        Assert.Empty(Field.actors);
        AssertSaved();
    }

    [Fact]
    public void Who_goes_on_meets_a_wounded_master_and_who_begins_anew_a_whole_one()
    {
        Begin();
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 100));
        GoDown();
        // Leaves the master 37.5 percent of his health before the player falls. Going on must
        // bring back that share, give or take 0.01, and a new fight the whole.
        Boss.battle.stat.stat[STAT.HP] *= 0.375;
        Fell(ALLY);
        // The defeated fight has to clear the field before the next one begins on it.
        PlayUntil(() => Field.GetCurState() == STAGE_STATE.END && Field.actors.Count == 0);
        GoDown(relay: true);
        Assert.Equal(0.375, Temple.GetBossHpRaito(), 0.01);
        GoDown();
        Assert.Equal(1, Temple.GetBossHpRaito());
        AssertSaved();
    }

    [Fact]
    public void An_absence_in_the_middle_of_a_fight_is_paid_when_the_march_goes_on()
    {
        Run.UpdateMaxStage("dosan", 50);
        Begin(stage: 20);
        // Nothing is owed at the start, so the souls at the end can come only from the three
        // hours.
        Assert.False(Logic_OfflineMode.In.CheckAndTakeOfflineReward());
        GoDown();
        LookAway(TimeSpan.FromHours(3));
        Play(1);
        // The reward must wait as long as the fight lasts; it is paid once the normal march begins
        // again.
        Assert.Equal((GAME_MODE.Dun, 0), (Field.curMode, Run.soul));
        IField.In!.Begin(GAME_MODE.Normal);
        PlayUntil(() => Run.soul > 10_000); // more than a kill brings
        Assert.Equal(STAGE_STATE.PLAY, Field.GetCurState());
    }

    [Fact]
    public void Time_ends_a_fight_that_nobody_wins()
    {
        Begin();
        GoDown();
        // With so much health on both sides nobody can fall, and only the time can end the fight.
        foreach (var actor in Field.actors) actor.battle.stat.stat[STAT.HP] = new BigNum(1, "zz");
        Play(Tables.Rules.Db.data.dunBattleTime + 1);
        Assert.Equal((0, STAGE_STATE.NONE, 0), (Temple.leftTime, Field.GetCurState(), Record.dungeon.maxLv));
        // Unlike after a win, the fighters are still on the field.
        Assert.NotEmpty(Field.actors);
    }

    /// <summary>Whatever the march was doing, and however the fight ends: neither may react to the end of the other.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(1)]
    [InlineData(1.5)]
    [InlineData(2)]
    [InlineData(2.5)]
    [InlineData(3)]
    public void The_march_goes_on_after_a_fight_begun_at_any_moment(double since)
    {
        Begin(stage: 9);
        Fell(ENEMY);
        // The enemy has just fallen, so depending on the wait the march is at a different point of
        // its change of stage when the fight interrupts it.
        Play(since);
        GoDown();
        // Long enough for steps that the march had still planned to come due; they must not touch
        // the fight.
        Play(4);
        Assert.Equal((GAME_MODE.Dun, STAGE_STATE.PLAY), (Field.curMode, Field.GetCurState()));
        // Whole numbers end in a win and halves in a defeat: 1.5 % 1 is 0.5, so there the player's
        // side falls.
        Fell(since % 1 == 0 ? ENEMY : ALLY);
        Play(since);
        IField.In!.Begin(GAME_MODE.Normal);
        Play(4);
        Assert.Equal(STAGE_STATE.PLAY, Field.GetCurState());
        Assert.Contains(Field.actors, actor => actor.actorID == Hunters.bringer);
        // That the march stands in PLAY is not enough: it must also still be able to win a stage
        // and move on by exactly one.
        var stage = Run.stage;
        Fell(ENEMY);
        Assert.Equal(stage + 1, NextStage());
    }
}
