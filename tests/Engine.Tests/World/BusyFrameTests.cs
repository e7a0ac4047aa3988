/*
 * Makes sure that a frame full of movement, sounds, timelines, routines and collisions allocates
 * no memory once it is running. Twenty actors are set up and played for five seconds first, so
 * that whatever is made only once is there before the measuring starts.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class BusyFrameTests : TestWorld
{
    [Fact]
    public void A_busy_frame_allocates_nothing()
    {
        var source = new SceneObject("Source").Add<SoundSource>(s => s.Group = new Mixer("Sfx").Root);
        var hit = new Clip("hit", new Take("hit", 0.3f));
        var (pace, hits) = (new Pace { Speed = 2 }, 0);
        for (var i = 0; i < 20; i++)
        {
            var actor = new SceneObject("Actor") { Position = new Vector3(i, 0, 0), Pace = pace };
            actor.Add<Body>();
            actor.MoveXTo(10, 0.5f).Ease(Ease.OutBack).Loop(yoyo: true);
            actor.Sequence().Append(actor.ScaleTo(2, 0.2f)).Call(() => source.PlayOnce(hit)).Append(actor.ScaleTo(1, 0.3f)).Loop();
            actor.Add<Timeline>().Add("Nod", 0.3f, share => actor.LocalRotation = share, loops: true).At(0.5f, () => hits++);
            var shot = new SceneObject("Shot", actor).Add<AttackSphere>();
            shot.Entered += _ => hits++;
            shot.StartRoutine(Blink(shot));
        }
        Play(5);
        var hitsBefore = hits;
        Assert.Equal(0, Allocated.By(() => Play(5)));
        // Shows that the measured time was busy: at speed 2 the nods alone give about 20 * 10 /
        // 0.3 = 667 hits, so the spheres must add theirs.
        Assert.True(hits > hitsBefore + 1000);
    }

    static IEnumerator<Wait> Blink(AttackSphere shot)
    {
        // One endless iterator per sphere, so repeating needs no new one.
        while (true)
        {
            yield return Wait.Seconds(0.05f);
            shot.Enabled = !shot.Enabled;
        }
    }
}
