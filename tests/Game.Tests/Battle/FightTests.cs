/*
 * Runs whole battles in which the fighters act by themselves, and checks that they end, can be
 * repeated, leave nothing behind and do not depend on frame rate, speed or drawing. Arena.Open and
 * Arena.Meet set up the two sides, StartCurMode starts the battle, and World.Step advances it
 * frame by frame. Length is summed from GTimer.deltaTime, the battle's own time, so that results
 * at different speeds can be compared. Several fights may follow each other in one world.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using Hunters = LanternMarch.UserData.Hunters;

namespace LanternMarch.Tests.Battle;

/// <summary>Whole fights without a player's input.</summary>
public sealed class FightTests : ArenaTest
{
    /// <summary>
    /// In battle seconds. A fight that goes on longer fails with a description of everybody,
    /// instead of looping for ever.
    /// </summary>
    const float Longest = 300;

    static Tables.Actor.Data[] Foes => [.. Tables.Actor.Db.data.Values.Where(row => row.actorType == ACTOR_TYPE.ENEMY)];

    [Fact]
    public void The_first_two_beat_the_first_enemies()
    {
        var arena = Arena.Open("darkKnight", "bringer");
        for (var i = 0; i < 3; i++) Arena.Meet("100", 6 + i);
        Fight(arena, 60);
        Assert.True(arena.Stands(ACTOR_TAG.ALLY) && !arena.Stands(ACTOR_TAG.ENEMY));
    }

    /// <summary>Fights with random hunters against random foes. Returns the battle's seconds until one side has fallen.</summary>
    float FightAnybody(int seed, int frameRate)
    {
        // The battle draws from World.Chance and the line-up from dice. Both must start from the
        // seed, or the same seed would not give the same fight.
        World.Chance.Seed(seed);
        var dice = new Random(seed);
        var hunters = Hunters.CollectAllHunters(combatOnly: true).ToArray();
        dice.Shuffle(hunters);
        // Next excludes its upper bound: one to six random hunters come along, and the bringer
        // always.
        var arena = Arena.Open([.. hunters.Take(dice.Next(1, 7)), "bringer"]);
        for (var left = dice.Next(1, 12); left > 0; left--)
        {
            var foe = dice.GetItems(Foes, 1)[0];
            // Fliers start at 1.3, the others at a random height from -1 down to -2.5.
            var height = foe.location == LOCATION.SKY ? 1.3f : -1 - dice.NextSingle() * 1.5f;
            Arena.Meet(foe.actorID, 3 + dice.NextSingle() * 10, height, foe.size);
        }
        return Fight(arena, frameRate);
    }

    float Fight(Arena arena, int frameRate)
    {
        StageMan.In.StartCurMode();
        var passed = 0f;
        for (; arena.Stands(ACTOR_TAG.ALLY) && arena.Stands(ACTOR_TAG.ENEMY); passed += GTimer.deltaTime)
        {
            Assert.True(passed < Longest, "Nobody wins: " + Describe());
            World.Step(1f / frameRate);
        }
        return passed;
    }

    static string Describe() => string.Join(", ", StageMan.In.actors.Select(actor =>
        $"{actor.actorID} {actor.ai.fsm.curState?.stateID} at {actor.Object.Position.X:0.00} with {actor.battle.stat.stat[STAT.HP]}"));

    [Fact]
    public void The_same_dice_give_the_same_fight_with_a_picture_and_without()
    {
        // The first run has no camera. The second repeats the same eight seeds with a picture
        // collected every tenth frame. Drawing that used up a random number or moved a fighter
        // would change the times, places or health in the text.
        var unseen = FightSome();
        new SceneObject("Camera").Add<CameraController>();
        var painter = new Painter();
        World.Each(Phase.EndOfFrame, () => { if (Time.Frame % 10 == 0) painter.Collect(); });
        Assert.Equal(unseen, FightSome());

        string[] FightSome() => [.. Enumerable.Range(0, 8).Select(seed => $"after {FightAnybody(seed, 60)} s: {Describe()}")];
    }

    [Fact]
    public void Every_fight_ends_and_leaves_nothing_behind()
    {
        for (var seed = 0; seed < 250; seed++) FightAnybody(seed, 20);
        // The last fight's fighters are still on the field and would otherwise be counted as left
        // behind.
        StageMan.In.DeleteObject();
        // Damage numbers take a moment to fade.
        Play(1.5);
        // What rests under the pool manager is where it belongs. Anything poolable elsewhere was
        // not given back, even if it is inactive.
        var left = World.Scenes.Objects.Where(thing => thing.Find<TimeoutPoolManager>() == null)
            .SelectMany(thing => thing.FindAllDown<IPoolObject>(inactiveToo: true)).Select(thing => thing.PoolKey);
        Assert.Empty(left);
    }

    /// <summary>
    /// Each case is compared with 60 frames a second at speed 1, fought in the same world. The
    /// damage may differ by 7% either way, as blows fall on other frames.
    /// </summary>
    [Theory]
    [InlineData(10, 1)]
    [InlineData(240, 1)]
    public void Frame_rate_and_battle_speed_do_not_change_the_damage(int frameRate, int speed) =>
        Assert.InRange(WoundsAt(frameRate, speed) / WoundsAt(60, 1), 0.93, 1.07);

    /// <summary>The damage that both sides take in half a minute of the battle, in which nobody falls.</summary>
    double WoundsAt(int frameRate, int speed)
    {
        GTimer.speed = speed;
        Arena.Open("darkKnight", "assassin", "rakshasa", "exorcist", "demonHunter", "ronin");
        foreach (var foe in (string[])["100", "110", "120", "130", "140", "230", "420"]) Arena.Meet(foe, 4);
        // Both sides get the huge health: nobody falls within the half minute, and WoundsOf can
        // read each one's loss.
        foreach (var actor in StageMan.In.actors) Harden(actor);
        StageMan.In.StartCurMode();
        // Counts battle time, so a higher speed needs fewer steps for the same 30 seconds.
        for (var left = 30f; left > 0; left -= GTimer.deltaTime) World.Step(1f / frameRate);
        return StageMan.In.actors.Sum(WoundsOf);
    }

    [Fact]
    public void The_field_lives_on_while_its_camera_is_off()
    {
        var camera = new SceneObject("Camera").Add<CameraController>();
        Arena.Open("darkKnight", "bringer");
        var fighter = World.Scenes.Find<Actor>()!;
        Arena.Meet("100", 6);
        StageMan.In.StartCurMode();
        Play();
        var (painter, start) = (new Painter(), fighter.Object.Position.X);
        // Switching the camera off and on is counted, as several pages may cover the field at once.
        foreach (var (on, seen) in ((bool, bool)[])[(true, true), (false, false), (false, false), (true, false), (true, true)])
        {
            // The first "on" finds the camera on already and must not be saved up. Two "off" then
            // need two "on": after the fourth step one is still open and nothing is seen.
            camera.SetCameraActive(on);
            painter.Collect();
            Assert.Equal(seen, painter.Seen().Count > 0);
            Play(0.2);
        }
        // The fighter has walked on, although the camera was off for most of the time.
        Assert.True(fighter.Object.Position.X > start + 0.3f);
    }

    /// <summary>Figures, waits and steps all follow one pace.</summary>
    [Fact]
    public void A_quicker_fight_takes_as_much_of_its_own_time()
    {
        // The three speeds are fought one after another, and each may differ from the first by a
        // tenth at most.
        float[] fought = [.. new[] { 1, 2, 3 }.Select(Fight)];
        Assert.All(fought, seconds => Assert.InRange(seconds, fought[0] * 0.9f, fought[0] * 1.1f));

        static float Fight(int speed)
        {
            GTimer.speed = speed;
            var arena = Arena.Open("darkKnight", "bringer");
            for (var i = 0; i < 3; i++) Arena.Meet("100", 6 + i);
            StageMan.In.StartCurMode();
            var seconds = 0f;
            // This local function is static and so reaches the world through World.Current.
            for (; seconds < 60 && arena.Stands(ACTOR_TAG.ENEMY); seconds += GTimer.deltaTime) World.Current.Step(1 / 60f);
            // Clears the field, so that the next speed starts without these fighters.
            StageMan.In.DeleteObject();
            return seconds;
        }
    }
}
