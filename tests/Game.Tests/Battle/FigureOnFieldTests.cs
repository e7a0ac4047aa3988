/*
 * Checks what is drawn of the fighters and their damage numbers: lunges, facing, the height of
 * fliers and the summing of quick blows. A fighter's drawn place is read from its step, view or
 * skeleton, and is compared with the place that the rules keep or with fixed limits. Some tests
 * let the battle run, while others use Place and Begin to hold a fighter in one chosen moment. The
 * numbers are read from the children of StageMan's uiBattleFxHolder.
 */
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.Tables;
using Actor = LanternMarch.Battle.Actor;
using Hunters = LanternMarch.UserData.Hunters;

namespace LanternMarch.Tests.Battle;

/// <summary>What is seen of the fighters where it differs from where the rules have them.</summary>
public sealed class FigureOnFieldTests : ArenaTest
{
    [Fact]
    public void A_melee_fighter_is_drawn_close_enough_to_touch_his_target()
    {
        foreach (var id in Hunters.CollectAllHunters(combatOnly: true).Where(id => Tables.Actor.Db.data[id].attackType == ATTACK_TYPE.MELEE))
        {
            Arena.Open(id);
            // Place would end the stage, but here the hunter has to walk up and strike by himself.
            var (hunter, foe) = (StageMan.In.actors[0], Harden(Arena.Meet("100", 4)));
            Harden(hunter);
            StageMan.In.StartCurMode();
            // Waits at most ten seconds and stops on the frame of the first wound, so the distance
            // below is the one at which the blow lands.
            for (var left = 600; left > 0 && WoundsOf(foe) == 0; left--) World.Step(1 / 60f);
            Assert.True(WoundsOf(foe) > 0, $"{id} strikes nobody.");
            Assert.True(MathF.Abs(foe.step.Position.X - hunter.step.Position.X) < 1.6f, $"{id} beats the air.");
        }
    }

    [Fact]
    public void A_fighter_who_turns_in_the_middle_of_a_blow_stays_where_he_is()
    {
        var hunter = Place("darkKnight");
        hunter.ai.target = Meet(hunter, "100", 2);
        Begin(hunter, "darkKnight_attack_01");
        Play(0.35);
        var place = hunter.step.Position.X;
        // Makes sure that the blow has carried the figure forward; without a lunge the check after
        // the turn would show nothing.
        Assert.True(place > hunter.view.Position.X + 0.3f);
        // If the lunge were mirrored with the turn, a figure 0.3 ahead would land 0.3 behind, a
        // jump of 0.6.
        hunter.CheckFlipWithDirection(-1);
        Assert.Equal(place, hunter.step.Position.X, 1e-3);
    }

    [Fact]
    public void A_flier_who_hangs_ahead_of_his_place_faces_whom_he_attacks()
    {
        var hunter = Place("darkKnight");
        // The last of so many hangs far to the right.
        var flier = Enumerable.Range(0, 5).Select(_ => Meet(hunter, "140", -1)).ToArray()[^1];
        // By his own place he is a unit to the left of the hunter and would face right. He is seen
        // on the right, so he has to face left.
        flier.ai.target = hunter;
        flier.CheckFlip();
        Assert.False(flier.FacingRight);
    }

    [Fact]
    public void A_fallen_flier_lies_on_the_ground_and_the_next_one_flies_again()
    {
        var hunter = Place("witch");
        // The second small flier shows that neither the large one's lower height nor a fall is
        // carried over.
        foreach (var size in (ReadOnlySpan<ACTOR_SIZE>)[ACTOR_SIZE.s, ACTOR_SIZE.l, ACTOR_SIZE.s])
        {
            var flier = Arena.Meet("140", hunter.Object.Position.X + 4, 1.3f, size);
            Assert.Equal(flier.view.Position.Y, HeightOf(flier), 1e-3);
            // A large one's head would be behind the stage's name.
            Assert.Equal(size == ACTOR_SIZE.l, HeightOf(flier) < 1.2f);
            // This flier was not hardened, so the blow kills him.
            flier.battle.TakeDamage(Health, hunter.battle.stat, DAMAGE_TYPE.Physics_Sword, false);
            Play(0.7);
            // Large and small fall to the same ground, though they hung at different heights.
            Assert.Equal(1.3f + FightLook.GroundBelowSky, HeightOf(flier), 1e-3);
            Play(2);
        }

        static float HeightOf(Actor flier) => flier.render.GetSkeletonAnimation().Object.Position.Y;
    }

    [Fact]
    public void Quick_blows_on_one_fighter_add_up_to_one_number()
    {
        var hunter = Place("witch");
        var (foe, other) = (Meet(hunter, "100", 4), Meet(hunter, "100", 6));
        // The blow on the other fighter comes in between and must not break the sum: 3 x 100,000
        // on the first, one number for each of the two.
        foreach (var fighter in (Actor[])[foe, foe, other, foe]) fighter.battle.TakeDamage(100_000, null, DAMAGE_TYPE.Magic_Fire, false);
        Assert.Equal(2, Numbers().Length);
        Assert.Contains(Numbers(), static sum => sum.StartsWith("300", StringComparison.Ordinal));
        // After this the numbers have faded, and inactive ones are not counted.
        Play(1.2);
        Assert.Empty(Numbers());

        static string[] Numbers() => [.. StageMan.In.uiBattleFxHolder.Children.Where(c => c.IsActive).Select(c => c.Find<UI_Damage>())
            .OfType<UI_Damage>().Select(n => n.Object.Children[0].Find<Label>()!.Text)];
    }

    [Fact]
    public void No_number_of_one_fight_is_seen_in_the_next()
    {
        Meet(Place("witch"), "100", 4).battle.TakeDamage(100_000, null, DAMAGE_TYPE.Magic_Fire, false);
        Assert.NotEmpty(StageMan.In.uiBattleFxHolder.Children);
        // Opening a new arena must clear a number that has had no time to fade.
        Arena.Open();
        Assert.Empty(StageMan.In.uiBattleFxHolder.Children);
    }

    [Fact]
    public void Damage_numbers_that_end_with_their_field_free_their_places()
    {
        World.Scenes.Register("Field", static () =>
        {
            new SceneObject("Camera").Add<Camera>();
            new SceneObject("Field").Add<StageMan>();
        });
        // The second load ends the first field while its number is still showing. If that number
        // kept its place taken, the next one would appear somewhere else.
        Assert.Equal(Strike(), Strike());

        Vector3 Strike()
        {
            World.Scenes.Load("Field");
            Play();
            Meet(Place("witch"), "100", 4).battle.TakeDamage(100_000, null, DAMAGE_TYPE.Magic_Fire, false);
            // Single also demands that exactly one number is there, with none left from the field
            // before.
            return StageMan.In.uiBattleFxHolder.Children.Select(c => c.Find<UI_Damage>()).OfType<UI_Damage>().Single().Object.Position;
        }
    }
}
