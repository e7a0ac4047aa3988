/*
 * Checks how shots, chained blows and lasting circles choose whom they hit and how hard. Most
 * tests take a row of foes from PlaceRow, start a skill, play some seconds and compare wounds or
 * weakened stats. What is still in the air or on the ground is read from the stage's holders,
 * which must be empty once a shot or circle has ended.
 */
using System.Numerics;
using LanternMarch.Battle;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Tests.Battle;

/// <summary>Shots and zones.</summary>
public sealed class ShotTests : ArenaTest
{
    /// <summary>Foes without armour, in a row, and a hunter whose blows are plain.</summary>
    static (Actor, Actor[]) PlaceRow(string id, int count)
    {
        var hunter = Place(id);
        // Without critical hits and, below, without defence, wounds depend on the skill alone and
        // can be compared as ratios.
        hunter.battle.stat.stat[STAT.CRIT_RATE] = 0;
        var foes = Enumerable.Range(1, count).Select(i => Meet(hunter, "100", i * 1.1f)).ToArray();
        foreach (var foe in foes) foe.battle.stat.stat[STAT.DEF] = 0;
        return (hunter, foes);
    }

    [Fact]
    public void A_dragon_strikes_six_each_with_a_part_of_the_blow_before()
    {
        var (hunter, foes) = PlaceRow("ronin", 8);
        Begin(hunter, "ronin_skill_01");
        Play(4);
        // Sorted from the heaviest wound down, so the test doesn't care in which order the foes
        // are struck.
        var wounds = foes.Select(WoundsOf).Order().Reverse().ToArray();
        var first = hunter.battle.stat.stat[STAT.ATK].ToDouble() * 3;
        // The blows fall as 1, 0.85, 0.7225 and so on down to 0.85^5, about 0.44, of the first;
        // two of the eight foes stay unhurt.
        Assert.Equal([.. Enumerable.Range(0, 6).Select(hit => Math.Round(first * Math.Pow(0.85, hit))), 0, 0], wounds.Select(wound => Math.Round(wound)));
    }

    [Fact]
    public void A_bolt_is_three_times_as_strong_from_a_marked_one_on()
    {
        var (hunter, foes) = PlaceRow("demonHunter", 3);
        BuffMan.In.SetBuff(hunter, foes[1], BUFF.Targeting, BUFF_TAG.Timed, 9, 0, 0, 0);
        Begin(hunter, "demonHunter_skill_02");
        Play(3);
        // Wounds are measured against the first foe's. The mark is on the second, so the factor 3
        // holds for him and for the one behind him.
        Assert.Equal([1, 3, 3], foes.Select(foe => Math.Round(WoundsOf(foe) / WoundsOf(foes[0]))));
    }

    [Fact]
    public void A_shot_whose_target_is_gone_flies_to_where_it_was_and_harms_nobody()
    {
        var (hunter, foes) = PlaceRow("witch", 2);
        hunter.Shoot(100, foes[0], hunter.ShotPoint);
        // Set after the shot has left, so it loses its target in flight.
        foes[0].battle.status.isDisappear = true;
        Play(1);
        Assert.Equal([0, 0], foes.Select(WoundsOf));
        Assert.Empty(StageMan.In.projectileHolder.Children);
    }

    [Fact]
    public void Whoever_stands_at_her_feet_is_thrown_away_from_the_angel_and_not_behind_her()
    {
        var hunter = Place("fallenAngel");
        var foe = Meet(hunter, "100", 0.2f);
        Begin(hunter, "fallenAngel_skill_02");
        Play(2);
        Assert.True(foe.Object.Position.X > hunter.Object.Position.X + 2);
    }

    [Fact]
    public void A_circle_weakens_whoever_stays_in_it()
    {
        var (hunter, foes) = PlaceRow("exorcist", 1);
        var (foe, attack) = (foes[0], foes[0].battle.stat.stat[STAT.ATK]);
        Begin(hunter, "exorcist_skill_02");
        while (!IsWeak()) Play();
        var place = foe.Object.Position;
        // Far outside the circle. A single frame must be enough to lift the weakening, and another
        // to bring it back on return.
        foe.Object.Position += new Vector3(20, 0, 0);
        Play();
        Assert.False(IsWeak());
        foe.Object.Position = place;
        Play();
        Assert.True(IsWeak());

        // The weakening doesn't run out while the battle is paused.
        GTimer.speed = 0;
        // Longer than the 5.1 seconds in which the weakening ends below, so it would be over by
        // now if the pause counted.
        Play(6);
        Assert.True(IsWeak());
        GTimer.speed = 3;
        Play(4.8);
        Assert.True(IsWeak());
        Play(0.3);
        Assert.False(IsWeak());
        Assert.Empty(StageMan.In.etcHolder.Children);

        // Compares with the attack read before the skill began.
        bool IsWeak() => foe.battle.stat.stat[STAT.ATK] < attack;
    }

    [Fact]
    public void Who_stands_in_two_circles_is_weak_until_both_have_ended()
    {
        var (hunter, foes) = PlaceRow("exorcist", 1);
        Open();
        // With the two seconds inside Open, the circles start about three seconds apart, so one is
        // left alone for a while.
        Play(1);
        Open();
        // Must be the live list of children, since the loops below wait for its count to drop.
        var circles = StageMan.In.etcHolder.Children;
        Assert.Equal(2, circles.Count);
        while (circles.Count == 2) Play();
        Assert.True(IsWeak());
        while (circles.Count == 1) Play();
        Assert.False(IsWeak());

        bool IsWeak() => foes[0].battle.buff.GetBuff(BUFF.Def_Down) != null;

        // Plays on long enough for the circle to be on the ground.
        void Open()
        {
            Begin(hunter, "exorcist_skill_02");
            Play(2);
        }
    }
}
