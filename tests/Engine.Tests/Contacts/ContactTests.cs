/*
 * Checks when attack volumes tell that a body has entered or left them. The helpers place round
 * bodies along the x axis and make volumes that write their contacts into one shared list. A test
 * then moves, switches or strikes them, lets the world run, and compares the list through Expect.
 * Contacts are worked out as the world steps, or at once by MeetNow, so a change shows nothing
 * before that.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class ContactTests : TestWorld
{
    readonly List<string> calls = [];

    static Body MakeBody(string name, float x, float radius = 0.5f)
    {
        var body = new SceneObject(name) { Position = new Vector3(x, 0, 0) }.Add<Body>();
        body.Radius = radius;
        return body;
    }

    T MakeAttack<T>(string name, bool on = true) where T : AttackVolume, new() => new SceneObject(name).Add<T>(a =>
    {
        a.Enabled = on;
        a.Entered += body => calls.Add($"{name} hits {body.Object.Name}");
        a.Left += body => calls.Add($"{name} leaves {body.Object.Name}");
    });

    /// <summary>
    /// Empties the list after comparing, so the next call sees just what was told since this one.
    /// </summary>
    void Expect(params string[] expected)
    {
        Assert.Equal(expected, calls);
        calls.Clear();
    }

    [Fact]
    public void A_box_meets_whoever_is_inside_each_time_it_is_switched_on()
    {
        // The box will reach from -1 to 1. Near starts at 1.4 - 0.5 = 0.9 and touches it; Far
        // starts at 2.5 and does not.
        var (near, far) = (MakeBody("Near", 1.4f), MakeBody("Far", 3));
        var box = MakeAttack<AttackBox>("Box", on: false);
        box.Size = new Vector2(2, 2);
        Play();
        Expect();
        for (var bolt = 0; bolt < 2; bolt++)
        {
            // A strike lasts for one meeting and switches the box off again, without telling that
            // Near was left. The second strike is a new use, so it hits Near once more.
            box.Strike();
            World.Step(2);
            Assert.False(box.Enabled);
            Expect("Box hits Near");
        }
        box.Enabled = true;
        Play(0.1);
        far.Object.Position = near.Object.Position;
        // Far has just taken Near's old place, so this must come second. Near now starts at 1.6 -
        // 0.5 = 1.1, outside the box.
        near.Object.Position += new Vector3(0.2f, 0, 0);
        Play(0.1);
        Expect("Box hits Near", "Box leaves Near", "Box hits Far");
        // A body switched off and on counts as new: it is hit again, and no leaving is told in
        // between.
        far.Enabled = false;
        Play();
        far.Enabled = true;
        Play();
        Expect("Box hits Far");
    }

    [Fact]
    public void A_shot_meets_everything_on_its_way_in_order()
    {
        MakeBody("Third", 7);
        MakeBody("First", 3);
        MakeBody("Second", 5);
        var shot = MakeAttack<AttackSphere>("Shot", on: false);
        shot.Radius = 0.1f;
        shot.Object.Position = new Vector3(9, 0, 0);
        shot.Enabled = true;
        // Moved before the first meeting, the shot has no way behind it yet, so the bodies between
        // 9 and 0 are not hit.
        shot.Object.Position = Vector3.Zero;
        Play();
        Expect();
        // The way from 0 to 6 crosses the bodies at 3 and 5. They were made in another order, so
        // the order of the hits comes from the way.
        shot.Object.Position = new Vector3(6, 0, 0);
        Play();
        Expect("Shot hits First", "Shot hits Second");
        // Bodies passed in the last sweep are told as left in the next one, before its new hits.
        shot.Object.Position = new Vector3(10, 0, 0);
        shot.MeetNow();
        Expect("Shot leaves First", "Shot leaves Second", "Shot hits Third");
        Play();
        Expect("Shot leaves Third");
    }

    [Fact]
    public void A_contact_is_told_only_while_both_sides_are_in_the_same_use()
    {
        MakeBody("A", 0);
        var b = MakeBody("B", 0);
        MakeBody("C", 0);
        var shot = MakeAttack<AttackSphere>("Shot");
        // The first hit removes the second body, and the third finds the shot fired anew at another place.
        shot.Entered += hit =>
        {
            if (hit.Object.Name != "A") return;
            b.Object.Destroy();
            shot.Enabled = false;
            shot.Object.Position = new Vector3(9, 0, 0);
            shot.Enabled = true;
        };
        Play(0.1);
        Expect("Shot hits A");
    }

    [Fact]
    public void Follows_its_objects_scale_and_turn()
    {
        var body = MakeBody("Body", 2);
        var box = MakeAttack<AttackBox>("Box");
        box.Centre = new Vector2(-1, 0);
        Play();
        Expect();
        // The half turn carries the box's centre from -1 to 1, towards the body, whose near edge
        // is at 1.5.
        box.Object.LocalTurn = 180;
        Play();
        Expect("Box hits Body");
        body.Object.Position = new Vector3(3, 0, 0);
        Play();
        Expect("Box leaves Body");
        // The radius grows to 1.5, which brings the near edge from 2.5 back to 1.5, where it was
        // hit before.
        body.Object.LocalScale = new Vector3(3);
        Play();
        Expect("Box hits Body");
    }

    [Fact]
    public void A_strike_of_an_inactive_object_hits_nobody()
    {
        MakeBody("Near", 0);
        var box = MakeAttack<AttackBox>("Box", on: false);
        box.Object.SetActive(false);
        // The strike is lost, not kept until the object wakes.
        box.Strike();
        box.Object.SetActive(true);
        Play(0.1);
        Expect();
    }

    /// <summary>At four frames a second and triple speed, several blows fall into one frame.</summary>
    [Theory]
    [InlineData(4, 1)]
    [InlineData(4, 3)]
    [InlineData(60, 3)]
    public void Every_blow_of_an_animation_lands(int framesPerSecond, float speed)
    {
        MakeBody("Foe", 0);
        var box = MakeAttack<AttackBox>("Box", on: false);
        var figure = box.Object.Add<SkeletonAnimation>(f => f.Skeleton = Puppets.Swinging());
        figure.State!.TimeScale = speed;
        var blows = 0;
        figure.State.Set("swing", loops: true).Listen(name =>
        {
            if (name is not ("hit" or "end")) return;
            blows++;
            // At four frames a second and triple speed about 60 blows share 40 steps, so the box
            // is struck again before the last strike was met. Each must still give a hit of its
            // own.
            box.Strike();
        });
        for (var i = 0; i < 10 * framesPerSecond; i++) World.Step(1f / framesPerSecond);
        figure.Enabled = false;
        // Lets a blow struck in the very last step land before the counts are compared.
        Play();
        Assert.InRange(blows, (int)(20 * speed) - 2, 20 * speed);
        Assert.Equal(blows, calls.Count);
    }

    [Fact]
    public void A_blow_struck_in_answer_to_another_lands_too()
    {
        MakeBody("Foe", 0);
        var (blow, answer) = (MakeAttack<AttackBox>("Blow", on: false), MakeAttack<AttackBox>("Answer", on: false));
        blow.Entered += _ => answer.Strike();
        blow.Strike();
        Play(0.1);
        Expect("Blow hits Foe", "Answer hits Foe");
        Assert.False(answer.Enabled);
    }
}
