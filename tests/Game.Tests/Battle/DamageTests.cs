/*
 * Checks the limits within which TakeDamage works: armour, penetration, dodging, critical blows
 * and death. Each test places fighters, sets their stats directly and hits them through Strike,
 * whose result tells whether the struck one is dead. Wounds are measured as the health missing
 * from the amount that Harden gives.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Tests.Battle;

public sealed class DamageTests : ArenaTest
{
    /// <summary>
    /// In the third case penetration takes 30% off the armour: 1000 - 700 leaves 300. In the fourth
    /// only 80% counts, so 200 armour remains and 800 gets through.
    /// </summary>
    [Theory]
    [InlineData(100, 500, 0, 1)] // Armour never takes all damage: 1 is left,
    [InlineData(500.5, 500, 0, 0.5)] // but no more than the blow had beyond the armour.
    [InlineData(1000, 1000, 30, 300)]
    [InlineData(1000, 1000, 100, 800)] // Penetration ignores at most four fifths of the armour.
    public void Armour_reduces_damage_but_never_all_of_it(double damage, double armour, double penetration, double wound)
    {
        var hunter = Place("darkKnight");
        var foe = Meet(hunter, "100", 1);
        foe.battle.stat.stat[STAT.DEF] = armour;
        hunter.battle.stat.stat[STAT.DEF_PEN] = penetration;
        // A critical blow would raise the wound above the expected figure.
        hunter.battle.stat.stat[STAT.CRIT_RATE] = 0;
        Assert.False(Strike(foe, damage, hunter));
        Assert.Equal(wound, WoundsOf(foe), 1e-3);
    }

    [Fact]
    public void Dodge_and_critical_rates_have_a_maximum()
    {
        var hunter = Place("darkKnight");
        var foe = Meet(hunter, "100", 1);
        foe.battle.stat.stat[STAT.DEF] = 0;
        (foe.battle.stat.stat[STAT.DODGE], hunter.battle.stat.stat[STAT.CRIT_RATE]) = (1000, 1000);
        var (hits, great) = (0, 0);
        for (var i = 0; i < 1000; i++)
        {
            // Health is refilled before each blow, so that the wound read afterwards is that of
            // this blow alone.
            Harden(foe);
            Strike(foe, 1000, hunter);
            if (WoundsOf(foe) > 0) hits++;
            // Without armour a plain hit wounds for 1000, so anything clearly above it was
            // critical.
            if (WoundsOf(foe) > 1001) great++;
        }
        Assert.InRange(hits, 450, 550); // Dodging avoids at most half of the blows.
        Assert.InRange(great / (double)hits, 0.63, 0.77); // At most 70% of the hits are critical.
    }

    [Fact]
    public void A_fighter_dies_once_and_the_lantern_bearer_never()
    {
        var hunter = Place("darkKnight");
        // Arena.Meet leaves the foe his own health; one from Meet would survive this blow.
        var foe = Arena.Meet("100", 3);
        var fallen = 0;
        Broadcaster<Actor>.EnableListener(Constant.EVENT.ACTOR_DIE, _ => fallen++);
        Assert.True(Strike(foe, 1e6, hunter));
        // A blow on the dead reports death again but must not send ACTOR_DIE a second time.
        Assert.True(Strike(foe, 1e6, hunter));
        Assert.Equal((1, FSM_STATE.Die), (fallen, foe.ai.fsm.curState!.stateID));
        Assert.Null(BuffMan.In.SetBuff(hunter, foe, BUFF.Stun, BUFF_TAG.Control, 1, 0, 0, 0));

        var bringer = Place("bringer");
        Assert.False(Strike(bringer, 1e6, null));
        // The bearer takes no buffs either, not even a helpful one.
        Assert.Null(BuffMan.In.SetBuff(null, bringer, BUFF.Atk_Up, BUFF_TAG.Timed, 1, 1, 0, 0));
    }

    static bool Strike(Actor struck, double damage, Actor? by) =>
        struck.battle.TakeDamage(damage, by?.battle.stat, DAMAGE_TYPE.None, isDodgePossible: true);
}
