/*
 * Checks how buffs laid through BuffMan are renewed, replaced and removed. The constructor places
 * a hunter and a foe three units ahead of him, and Lay puts a buff from the one on the other. Play
 * lets time pass, after which the foe's stats, buff list and state are read.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Tests.Battle;

public sealed class BuffTests : ArenaTest
{
    readonly Actor hunter, foe;

    public BuffTests()
    {
        hunter = Place("darkKnight");
        foe = Meet(hunter, "100", 3);
    }

    BuffBase? Lay(BUFF kind, BUFF_TAG tags, float duration, float value = 0, int way = 0, float more = 0) =>
        BuffMan.In.SetBuff(hunter, foe, kind, tags, duration, value, way, more);

    [Fact]
    public void A_buff_applied_again_starts_over_and_ends_by_the_battle_clock()
    {
        var attack = foe.battle.stat.stat[STAT.ATK].ToDouble();
        // At double speed the buff's 4 battle seconds are over after 2 played ones.
        GTimer.speed = 2;
        Lay(BUFF.Atk_Down, BUFF_TAG.Timed, 4, 0.25f);
        Play(1.5);
        // Renewed at 1.5, the buff lasts until 3.5. The check at 3.4 lies past the first one's end
        // at 2, and 0.75 shows that the two did not add up.
        Lay(BUFF.Atk_Down, BUFF_TAG.Timed, 4, 0.25f);
        Play(1.9);
        Assert.Equal(attack * 0.75, foe.battle.stat.stat[STAT.ATK].ToDouble(), 1e-6);
        Play(0.2);
        Assert.Equal((attack, 0), (foe.battle.stat.stat[STAT.ATK].ToDouble(), foe.battle.buff.buffs.Count));
    }

    [Fact]
    public void A_fighter_is_under_one_crowd_control_at_a_time()
    {
        var news = new List<string>();
        Broadcaster<Actor>.EnableListener(Constant.EVENT.ACTOR_CC_ON, _ => news.Add("on"));
        Broadcaster<Actor>.EnableListener(Constant.EVENT.ACTOR_CC_OFF, _ => news.Add("off"));
        var x = foe.Object.Position.X;
        Lay(BUFF.KnockStun, BUFF_TAG.Control, 2.5f, value: 1.2f, way: 1, more: 1);
        Play(0.4);
        // The same push the other way brings the foe back to x.
        Lay(BUFF.KnockStun, BUFF_TAG.Control, 2.5f, value: 1.2f, way: -1, more: 1);
        Play(0.6);
        Assert.Equal((BUFF.Stun, 1), (foe.battle.buff.buffs[0].kind, foe.battle.buff.buffs.Count));
        Assert.Equal(x, foe.Object.Position.X, 0.1);
        Play(1);
        Assert.Equal((FSM_STATE.Idle, false), (foe.ai.fsm.curState!.stateID, foe.battle.buff.HasCC()));
        // Three pairs: the first knock, cut short by the second, the second knock, and the stun
        // that follows it. Each "off" comes before the next "on".
        Assert.Equal(["on", "off", "on", "off", "on", "off"], news);
    }

    [Fact]
    public void Buffs_of_a_fight_end_with_it()
    {
        Lay(BUFF.Provoked, BUFF_TAG.STAGEREMOVE, 9999);
        Lay(BUFF.Targeting, 0, 0);
        Assert.Equal(hunter, Logic_GameCommon.In.FindActionTarget(foe, "100_attack_01"));
        Broadcaster.SendEvent(Constant.EVENT.STAGE_END);
        // Only the buff tagged STAGEREMOVE goes with the stage; Targeting was laid without tags.
        Assert.Equal([BUFF.Targeting], foe.battle.buff.buffs.Select(buff => buff.kind));
        Assert.False(foe.battle.status.isOnProvoked);
    }
}
