/*
 * Plays duels in the running game and checks placement, points, tickets, draws, boosts and closing
 * time. Enter goes by the network, uses a ticket and waits for the fight to start, while tests
 * that need a certain rival begin the mode on the field with their own PvpData. GenPvpData builds
 * such a rival from the player's record, so hunters, skills and presets must be set before it
 * runs. Fell brings a side down, and End then waits for the outcome.
 */
using LanternMarch.Battle;
using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.PVP;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.ACTOR_TAG;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Services.Tests;

public class DuelTests : MarchTest
{
    static Logic_GamePvp Duels => Logic_GamePvp.In;

    /// <summary>
    /// The count includes what has recharged up to now.
    /// </summary>
    static int Tickets => Record.tickets[TicketKind.pvp].CalcTotalCount(TimeSvr.NowJs);

    static Actor[] Side(ACTOR_TAG side) => [.. Field.actors.Where(actor => actor.battle.actorTag == side)];

    void Enter()
    {
        Logic_Network.In.RequestPvpEnter();
        PlayUntil(() => Field.curMode == GAME_MODE.Pvp && Field.GetCurState() == STAGE_STATE.PLAY);
    }

    void End(ACTOR_TAG loser)
    {
        Fell(loser);
        // isReady falls once the duel is decided. The second after it leaves time for the points
        // and boxes that tests read next.
        PlayUntil(() => !Duels.isReady);
        Play(1);
    }

    void AssertSaved()
    {
        // Requests that still wait must reach the backend first, or the saved record would lag
        // behind the game's.
        ServerMan.In.Flush();
        Assert.Empty(Mirror.FindDifferences(Record, Saved(), TimeSvr.NowJs));
    }

    [Fact]
    public void Both_sides_mirror_each_other_and_nearly_weigh_the_same()
    {
        Begin();
        Enter();
        Assert.Equal(Side(ALLY).Length, Side(ENEMY).Length);
        foreach (var actor in Field.actors)
        {
            var place = Tables.Actor.Get(actor.actorID)!.rail_x;
            // The sides mirror each other about x = 10: a place of 1 puts an ally at 9 and his
            // counterpart at 11.
            Assert.Equal(actor.battle.actorTag == ALLY ? place + 8 : 12 - place, actor.Object.Position.X, 0.2);
            Assert.Equal(actor.battle.actorTag == ALLY, actor.FacingRight);
        }
        Assert.InRange(Weigh(ENEMY) / Weigh(ALLY), 0.8, 0.93); // the first is easy

        // Weight is total attack times total health, so small cuts multiply: 95% of both gives
        // 0.9025, which is inside the range above.
        static double Weigh(ACTOR_TAG side) =>
            Side(side).Sum(actor => actor.battle.stat.stat[STAT.ATK].ToDouble()) * Side(side).Sum(actor => actor.battle.stat.stat[STAT.MAXHP].ToDouble());
    }

    /// <summary>Both sides are presented before the first blow, and in the temple they have a way to go.</summary>
    [Fact]
    public void Nobody_hides_another_before_a_duel_or_a_fight_in_the_temple()
    {
        Begin();
        var hunters = Hunters.CollectAllHunters(combatOnly: true);
        foreach (var hunter in hunters) Record.hunters.AddHunterProcess(hunter, Record.skills, Record.weapons);
        foreach (var kind in (HPresets.Kind[])[HPresets.Kind.pvp, HPresets.Kind.dun]) Record.hPresets.SetPreset(kind, [.. hunters]);
        // The twin is made after the presets are set, so the rival side is as crowded as the
        // player's.
        var twin = new PvpData();
        twin.GenPvpData(Record);
        Logic_GameDun.In.curLv = 1;
        foreach (var (mode, param) in ((GAME_MODE, object)[])[(GAME_MODE.Pvp, twin), (GAME_MODE.Dun, 100f)])
        {
            IField.In!.Begin(mode, param);
            Play(0.2);
            var figures = Side(ALLY).Select(actor => actor.render.GetSkeletonAnimation().Object.Position).ToArray();
            // Each figure is held against those before it, so a pair is checked once. Two may be
            // close in x or in y, but not in both.
            foreach (var (i, one) in figures.Index())
                Assert.DoesNotContain(figures[..i], other => MathF.Abs(other.X - one.X) < 0.3f && MathF.Abs(other.Y - one.Y) < 0.3f);
        }
    }

    [Fact]
    public void Skeletons_of_both_sides_rise_with_their_faces_to_the_fight()
    {
        Begin();
        Record.hunters.AddHunterProcess(Hunters.voodooDoctor, Record.skills, Record.weapons);
        foreach (var skill in Skill.GetSkills(Hunters.voodooDoctor)) Record.skills.AddSkillLv(skill, 1);
        Record.hPresets.SetPreset(HPresets.Kind.pvp, [Hunters.voodooDoctor]);
        var twin = new PvpData();
        twin.GenPvpData(Record);
        IField.In!.Begin(GAME_MODE.Pvp, twin);
        // One hunter a side makes two actors, so four are there once the skeletons have risen.
        PlayUntil(() => Field.actors.Count == 4);
        Assert.All(Field.actors, actor => Assert.Equal(actor.battle.actorTag == ALLY, actor.FacingRight));
    }

    [Fact]
    public void Wins_in_a_row_bring_more_until_one_is_lost()
    {
        Begin();
        var (tickets, points) = (Tickets, new List<int> { Record.playInfo.pvpRankPoint });
        foreach (var loser in (ACTOR_TAG[])[ENEMY, ENEMY, ENEMY, ALLY, ENEMY])
        {
            Enter();
            End(loser);
            points.Add(Record.playInfo.pvpRankPoint);
        }
        // A win brings 20 points and 2 more for each win in a row before it. The loss brings 3 and
        // ends the row, so the last win starts again at 20.
        Assert.Equal([20, 22, 24, 3, 20], points.Zip(points.Skip(1), (before, after) => after - before));
        Assert.Equal((tickets - 5, 1), (Tickets, Record.playInfo.pvpWinStack));
        Assert.Equal((4, 1), (Record.boxes["duel_win"], Record.boxes["duel_lose"]));
        AssertSaved();
        // The five duels have used five tickets, and a sixth is refused.
        Assert.False(Logic_Network.In.RequestPvpEnter());
    }

    [Fact]
    public void Time_makes_it_a_draw()
    {
        Begin();
        Enter();
        // With this much health nobody falls before the time is up.
        foreach (var actor in Field.actors) actor.battle.stat.stat[STAT.HP] = new BigNum(1, "zz");
        Play(Rules.Db.data.pvpBattleTime + 1);
        Assert.Equal((PvpResultType.draw, STAGE_STATE.NONE, 1), (Duels.result, Field.GetCurState(), Record.boxes["duel_draw"]));
    }

    [Fact]
    public void Whoever_reads_how_it_went_spends_no_boost()
    {
        Record.tasset.spd2x = 1000;
        Begin();
        Enter();
        // Shows that the boost runs during the fight, without which the comparison at the end
        // would prove nothing.
        Assert.Equal(2, GTimer.speed);
        End(loser: ENEMY);
        var left = Record.tasset.spd2x;
        Play(5);
        Assert.Equal(left, Record.tasset.spd2x);
    }

    /// <summary>A later version may send whom this one doesn't know.</summary>
    [Fact]
    public void Who_has_nobody_to_send_has_lost()
    {
        Begin();
        // No figure comes for an unknown id, so the rival side stays empty and the duel counts as
        // won.
        var rival = new PvpData { hunters = { new() { id = "nobody", stat = new() { atk = 1, hp = 1 } } } };
        IField.In!.Begin(GAME_MODE.Pvp, rival);
        PlayUntil(() => Record.boxes.ContainsKey("duel_win"));
    }

    [Fact]
    public void Either_of_two_twins_may_strike_first()
    {
        Begin();
        Record.hPresets.SetPreset("pvp", ["barbarian"]);
        var results = new HashSet<PvpResultType>();
        for (var i = 0; i < 12; i++)
        {
            var twin = new PvpData();
            twin.GenPvpData(Record);
            IField.In!.Begin(GAME_MODE.Pvp, twin);
            PlayUntil(() => Field.GetCurState() == STAGE_STATE.PLAY);
            // At 1 health the first blow decides. It is set once the fight is in play, when the
            // actors are there.
            foreach (var actor in Field.actors) actor.battle.stat.stat[STAT.HP] = 1;
            Play(5);
            results.Add(Duels.result);
        }
        // Both results must turn up within twelve rounds, and no draw. At even odds, twelve alike
        // would come once in 2048 runs.
        Assert.Equal([PvpResultType.win, PvpResultType.lose], results.Order());
    }

    [Fact]
    public void The_ring_is_closed_for_the_days_last_ten_minutes()
    {
        var day = new DateTime(2026, 3, 4, 0, 0, 0, DateTimeKind.Utc);
        bool IsClosed(int hour, int minute, double second) =>
            Logic_Network.IsPvpCalculateTime(day.AddHours(hour).AddMinutes(minute).AddSeconds(second));
        // The closed time includes its start, 14:50, and excludes its end, 15:00.
        Assert.Equal([false, true, false], [IsClosed(14, 49, 59.999), IsClosed(14, 50, 0), IsClosed(15, 0, 0)]);
    }
}
