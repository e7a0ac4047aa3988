/*
 * Tests SpineRender on a small actor whose child holds a skeleton with one bone and three short
 * animations. Events and end actions both write to heard, so its order shows what was played and
 * when. Each animation lasts half a second and raises its own name after a quarter, which is what
 * the playing times in the tests are measured against.
 */
using System.Numerics;

namespace LanternMarch.Game.Tests.Core;

public class SpineRenderTests : TestWorld
{
    readonly SceneObject actor;
    readonly SpineRender render;
    readonly List<string> heard = [];

    public SpineRenderTests()
    {
        actor = new SceneObject("Actor") { LocalPosition = new(5, 0, 2), LocalTurn = 180 };
        new SceneObject("Figure", actor).Add<SkeletonAnimation>(f => f.Skeleton = Stick());
        render = actor.Add<SpineRender>();
        render.SetEvent(heard.Add);
    }

    /// <summary>One bone, and animations of half a second that raise their name in the middle.</summary>
    static SkeletonData Stick()
    {
        AnimationData Animation(string name) => new()
        {
            Name = name, Frames = 15, Width = 0, Rows = [], Bones = [new(-1, -1, -1, -1, -1)], Slots = [],
            Events = [new(0.25f, name)],
        };
        return new SkeletonData("stick", [new Bone("tip", -1, new(1, 3))], [], [Animation("a"), Animation("b"), Animation("c")]);
    }

    Action Say(string word) => () => heard.Add(word);

    [Fact]
    public void The_last_action_given_runs_once_and_may_play_on()
    {
        render.PlayAnimation("a", false, Say("replaced"));
        Play(0.1);
        render.PlayAnimation("b", true, () => render.PlayAnimation("c", true, Say("second end")));
        Play(2);
        // The event of a is due at 0.25 s but b replaces it at 0.1 s. Then b ends after 0.5 s and
        // its action starts c, which loops three times in the remaining 1.5 s but runs its end
        // action only after the first.
        Assert.Equal(["b", "c", "second end", "c", "c"], heard);
    }

    [Fact]
    public void Of_queued_animations_only_the_last_has_listeners()
    {
        render.PlayAnimation("c", true, Say("end"));
        render.PlayAnimation(["a", "b", "c"]);
        Play(1.2);
        // After 1.2 s a and b are over and c, begun at 1.0 s, has not reached its event. That
        // comes at 1.25 s and the end at 1.5 s. The action given before the queue is the one that
        // runs.
        Assert.Empty(heard);
        Play(0.4);
        Assert.Equal(["c", "end"], heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_is_heard_of_an_animation_whose_state_or_actor_went(bool actorGoes)
    {
        render.PlayAnimation("a", false, Say("end"));
        if (actorGoes)
        {
            actor.SetActive(false);
            actor.SetActive(true);
            // No action is given here, so an "end" in the list would be the one left over from a.
            render.PlayAnimation("b", false);
        }
        else render.ExitState();
        Play(1);
        Assert.Equal(actorGoes ? ["b"] : [], heard);
    }

    [Fact]
    public void A_bone_is_found_in_the_world()
    {
        // The bone stands at (1, 3) in the figure. The half turn makes its x -1, and the actor's
        // place adds 5 and 2: (4, 3, 2).
        Assert.Equal(new Vector3(4, 3, 2), render.GetBoneWorldPosition("tip"));
        Assert.Equal(Vector3.Zero, render.GetBoneWorldPosition("tail"));
        Assert.Equal(["해당하는 뼈가 없습니다 tail"], TakeErrors());
    }

    [Fact]
    public void A_fade_is_finished_when_the_actor_goes_and_undone_at_once()
    {
        render.Fade(0, 1);
        Play(0.5);
        Assert.InRange(Alpha, 0.4f, 0.6f);
        actor.SetActive(false);
        // Switching the actor off midway jumps to the fade's target instead of leaving it half
        // visible.
        Assert.Equal(0, Alpha);

        actor.SetActive(true);
        render.Fade(0.5f, 1);
        render.FadeIn();
        Play(0.5);
        // FadeIn also ends the running fade, or half a second more would have lowered the alpha
        // again.
        Assert.Equal(1, Alpha);
    }

    float Alpha => render.GetSkeletonAnimation().Colour.A;
}
