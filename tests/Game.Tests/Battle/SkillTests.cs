/*
 * Covers skills that reach beyond their own blow: a song that changes the following steps, a
 * vanishing assassin, summoned skeletons and the skill the player calls for. Some tests open the
 * arena and let the fighter's own AI choose its steps; others force a move with Begin. The tests
 * of the player's skill go through PlaceForTheTemple, which gives the hunter a team with a gauge
 * and records when the skill is switched on or off.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Tests.Battle;

/// <summary>Skills that change what a hunter does next.</summary>
public sealed class SkillTests : ArenaTest
{
    [Fact]
    public void While_he_sings_the_barbarian_strikes_without_a_pause()
    {
        Arena.Open("barbarian");
        var hunter = StageMan.In.actors[0];
        var foe = Meet(hunter, "100", 1);
        var done = new List<string>();
        // Hooked up before the mode starts, so that the very first step is recorded too.
        hunter.ai.fsm.eventStateChanged += state =>
        {
            if (state is Fsm.Skill or Fsm.Attack) done.Add(hunter.ai.step.GetCurStepInfo().stepKey);
        };
        StageMan.In.StartCurMode();
        for (var frame = 0; frame < 10 * 60; frame++)
        {
            // Keeps the hunter alive for the whole ten seconds.
            Harden(hunter);
            Play();
        }
        var cries = done.Count(step => step == "warcry");
        Assert.InRange(cries, 7, 9);
        // The number of cries may vary a little, but they must form one unbroken run. With 8
        // cries, the first 10 entries are the skill, 8 times warcry and an attack.
        Assert.Equal(["barbarian_skill_01", .. Enumerable.Repeat("warcry", cries), "barbarian_attack_01"], done.Take(cries + 2));
        Assert.True(WoundsOf(foe) > 0);
    }

    [Fact]
    public void Where_foes_have_no_levels_the_inquisitor_strikes_at_once()
    {
        Arena.Open("inquisitor");
        var hunter = StageMan.In.actors[0];
        var foe = Meet(hunter, "100", 1);
        // Comes after the arena is open and before the mode starts, so the AI makes its first
        // choice under Pvp.
        hunter.ai.InitStage(GAME_MODE.Pvp);
        StageMan.In.StartCurMode();
        Play(1);
        Assert.True(WoundsOf(foe) > 0);
    }

    [Fact]
    public void An_assassin_who_is_called_away_while_she_is_gone_is_back_in_her_place()
    {
        var hunter = Place("assassin");
        var place = hunter.Object.Position;
        Meet(hunter, "100", 5);
        Begin(hunter, "assassin_skill_01");
        Play(0.6);
        // In mid-skill she stands where the foe is, 5 away, and can't be targeted.
        Assert.Equal((place.X + 5, false), (hunter.Object.Position.X, hunter.battle.status.IsTargetable()));
        // Cuts the skill short. No frame is played afterwards, so leaving the state must itself
        // restore her place and make her targetable.
        hunter.ai.fsm.Transition(FSM_STATE.Win);
        Assert.Equal((place, true), (hunter.Object.Position, hunter.battle.status.IsTargetable()));
    }

    [Theory]
    [InlineData(1, false, 3)]
    [InlineData(1, true, 1)]
    [InlineData(3, false, 3)]
    public void Skeletons_rise_one_by_one_while_their_doctor_stands(int speed, bool falls, int risen)
    {
        GTimer.speed = speed;
        var skill = Tables.Skill.Db.data.Values.First(row => row.statID == STAT.VOODOODOCTOR_ACTIVE_01);
        // Raises the skill to the level that GetVoodooSummonIncLv(1) gives; with it, one call
        // brings three skeletons.
        UserData.UserDataMan.data.skills.GetSkillsOf(skill.hunterID).Set(skill.skillID, Tables.Stat.GetVoodooSummonIncLv(1));
        var doctor = Place("voodooDoctor");
        Meet(doctor, "100", 3);
        Begin(doctor, "voodooDoctor_skill_01");
        var seconds = 0f;
        // Waits frame by frame for the first skeleton, for 3 seconds at most, as the checks below
        // are timed from its rise.
        for (; Count() == 0 && seconds < 3; seconds += 1 / 60f) Play();
        // Unit zz is the 702nd, so this blow is 1000^702, and it can't be dodged.
        if (falls) doctor.battle.TakeDamage(new BigNum(1, "zz"), attacker: null, DAMAGE_TYPE.None, isDodgePossible: false);
        Play(0.2);
        // The second skeleton mustn't be there yet after 0.2 seconds, at speed 3 either.
        Assert.Equal(1, Count());
        Play(0.5);
        // Those still to come appear within 0.7 seconds of the first, or not at all if the doctor
        // fell.
        Assert.Equal(risen, Count());

        static int Count() => StageMan.In.actors.Count(actor => actor.actorID == "voodooSkeleton");
    }

    [Fact]
    public void Skeletons_march_on_with_whoever_called_them()
    {
        var doctor = Place("voodooDoctor");
        Meet(doctor, "100", 3);
        Begin(doctor, "voodooDoctor_skill_01");
        Play(3);
        // Single also checks that only one summon is there, as the skill hasn't been raised here.
        var skeleton = StageMan.In.actors.Single(actor => actor.battle.actorType == ACTOR_TYPE.SUMMON);
        var place = skeleton.Object.Position.X;
        skeleton.ai.fsm.Transition(FSM_STATE.Win);
        Play(1);
        Assert.InRange(skeleton.Object.Position.X, place + 1, place + 5);
    }

    [Fact]
    public void A_skill_at_the_players_word_costs_the_sides_gauge_and_waits_for_its_time()
    {
        var (hunter, skill, news) = PlaceForTheTemple("darkKnight");
        var team = (IActiveSkill)hunter.team!;
        var foe = Meet(hunter, "100", 1);

        // One short of the 100 that the skill costs, so nothing is announced.
        team.SetGage(99);
        Play();
        Assert.Empty(news);
        team.SetGage(250);
        Play(0.5);
        // The stun switches the skill off for half a second, which gives the middle "off" and the
        // second "on".
        BuffMan.In.SetBuff(foe, hunter, BUFF.Stun, BUFF_TAG.Control, 0.5f, 0, 0, 0);
        Play(1);
        Assert.Equal(["on", "off", "on"], news);

        skill.UseActiveSkill();
        // The second call must be ignored: the gauge drops from 250 to 150, not to 50.
        skill.UseActiveSkill();
        Assert.Equal((150, "darkKnight_userSkill_01"), (team.GetGage(), hunter.ai.step.GetCurStepInfo().stepKey));
        Play(3);
        Assert.True(WoundsOf(foe) > 0);
        Assert.Equal("off", news[^1]);
        // Three seconds have passed since the call, so this ends 0.1 seconds after the cooldown.
        Play(hunter.Row.activeSkillCD - 2.9);
        Assert.Equal("on", news[^1]);
    }

    [Theory]
    [InlineData("darkKnight")]
    [InlineData("assassin")]
    [InlineData("voodooDoctor")]
    public void A_skill_at_the_players_word_is_strong_before_it_is_learnt(string id)
    {
        UserData.UserDataMan.data.skills.SetInit(id);
        var (hunter, skill, _) = PlaceForTheTemple(id);
        var foe = Meet(hunter, "100", 2);
        ((IActiveSkill)hunter.team!).SetGage(100);
        Play();
        skill.UseActiveSkill();
        Play(3);
        // The wounds must exceed one plain attack value.
        Assert.True(WoundsOf(foe) > hunter.battle.stat.stat[STAT.ATK].ToDouble());
    }

    [Fact]
    public void Called_for_in_the_middle_of_his_song_a_skill_is_done_once()
    {
        var (hunter, skill, _) = PlaceForTheTemple("barbarian");
        ((IActiveSkill)hunter.team!).SetGage(100);
        Harden(hunter);
        Meet(hunter, "100", 1);
        StageMan.In.curStage!.SetState(STAGE_STATE.PLAY);
        while (hunter.ai.step.GetCurStepInfo().stepKey != "warcry") Play();
        // Goes a second into the song, so that the call interrupts it.
        Play(1);

        var calls = 0;
        // Counts entries into the state, so a skill that is started again would show up as 2.
        hunter.ai.fsm.eventStateChanged += state => calls += state is Fsm.UserSkill ? 1 : 0;
        skill.UseActiveSkill();
        Play(6);
        Assert.Equal(1, calls);
    }

    /// <summary>
    /// Places a hunter whose skill is paid from a team gauge. The listeners ignore which actor an
    /// event is about, so the list holds the news of all actors in order.
    /// </summary>
    static (Actor, ActiveSkill, List<string> News) PlaceForTheTemple(string id)
    {
        var hunter = Place(id);
        hunter.team = new TeamDun(Logic_UserTeam.In.userTeam.teamData);
        var news = new List<string>();
        Broadcaster<Actor>.EnableListener(Constant.EVENT.ACTOR_ACTIVE_ON, _ => news.Add("on"));
        Broadcaster<Actor>.EnableListener(Constant.EVENT.ACTOR_ACTIVE_OFF, _ => news.Add("off"));
        return (hunter, hunter.Object.Find<ActiveSkill>()!, news);
    }
}
