using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class SkeletonTests
{
    readonly SkeletonState state = new(Puppets.Swinging());
    readonly List<string> heard = [];

    void Hear(SkeletonTrack track) => track.Listen(heard.Add, () => heard.Add("complete"));

    [Theory]
    [InlineData(.4f, "start")]
    [InlineData(.5f, "start hit sound")]
    [InlineData(1f, "start hit sound end complete start")]
    [InlineData(2.2f, "start hit sound end complete start hit sound end complete start")]
    public void Raises_every_event_passed_in_order_then_completion_whatever_the_step(float seconds, string expected)
    {
        Hear(state.Set("swing", loops: true));
        state.Advance(seconds);
        Assert.Equal(expected, string.Join(' ', heard));

        heard.Clear();
        Hear(state.Set("swing", loops: true));
        for (var i = 0; i < 16; i++) state.Advance(seconds / 16);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void A_handler_that_changes_the_animation_ends_the_step()
    {
        state.Set("swing").Listen(name =>
        {
            heard.Add(name);
            if (name == "hit") Hear(state.Set("blink"));
        });
        state.Advance(5);
        Assert.Equal(["start", "hit"], heard);
        state.Advance(.25f);
        Assert.Equal(["start", "hit", "wink"], heard);
    }

    [Fact]
    public void The_queue_follows_the_end_of_a_round_and_its_delay_and_keeps_the_time_left_over()
    {
        Hear(state.Set("swing", loops: true));
        Hear(state.Add("blink", delay: .5f));
        state.Advance(1.4f);
        Assert.Equal("swing", state.Animation!.Name);
        state.Advance(.2f);
        Assert.Equal(("blink", .1f), (state.Animation!.Name, MathF.Round(state.Time, 3)));
        state.Advance(9);
        Assert.Equal("start hit sound end complete wink complete", string.Join(' ', heard));
    }

    [Fact]
    public void A_track_that_made_way_no_longer_reaches_its_successor()
    {
        var old = state.Set("swing");
        Hear(state.Set("swing"));
        old.Unhook();
        Assert.False(old.IsAlive);
        state.TimeScale = 2;
        state.Advance(.25f);
        Assert.Equal(["start", "hit", "sound"], heard);
    }

    [Fact]
    public void Bones_turn_with_the_animation_and_the_picture_agrees_with_the_logic()
    {
        state.Set("swing");
        state.Advance(2);
        var tip = Vector2.Transform(Vector2.UnitX, state.BoneMatrix(1));
        Assert.True(Vector2.Distance(new(1, 2), tip) < .01f, $"{tip}");

        state.Attach("weapon", "weapon/sword");
        var sprites = new SkeletonPose(state).Now();
        Assert.Equal("weapon/sword", sprites[1].Sprite);
        Assert.True(Vector2.Distance(tip, sprites[1].Place.Translation) < .001f);
    }

    [Fact]
    public void Slots_show_what_was_attached_until_they_are_reset()
    {
        string Shown()
        {
            var names = "";
            foreach (var sprite in new SkeletonPose(state).Now()) names += sprite.Sprite + " ";
            return names.Trim();
        }
        state.Set("blink");
        Assert.Equal("puppet/body_blink puppet/weapon", Shown());
        state.Clear();
        state.Attach("weapon", "");
        Assert.Equal("puppet/body", Shown());
        Assert.False(state.Attach("shield", "x"));
        state.ResetSlots();
        Assert.Equal("puppet/body puppet/weapon", Shown());
    }

    [Fact]
    public void The_file_keeps_everything()
    {
        var file = Path.GetTempFileName();
        using (var stream = File.Create(file)) SkeletonFile.Write(stream, [Puppets.Swinging()]);
        var read = new SkeletonState(SkeletonFile.Read(file)["puppet"]);
        File.Delete(file);
        Hear(read.Set("swing"));
        read.Advance(.5f);
        state.Set("swing");
        state.Advance(.5f);
        Assert.Equal(["start", "hit", "sound"], heard);
        Assert.Equal(state.BoneMatrix(1), read.BoneMatrix(1));
        Assert.Equal(state.Data.Slots[0].Own, read.Data.Slots[0].Own);
    }

    [Fact]
    public void Nothing_allocates_once_it_plays()
    {
        var (pose, events) = (new SkeletonPose(state), 0);
        Action<string> count = _ => events++;
        void Play()
        {
            state.Set("swing", loops: true).Listen(count);
            for (var i = 0; i < 100; i++)
            {
                state.Advance(.05f);
                pose.Now();
            }
        }
        Play();
        Assert.Equal(0, Allocated.By(() => Play()));
        Assert.True(events > 20);
    }

    [Fact]
    public void What_is_added_while_the_last_pose_is_held_begins_at_its_start()
    {
        state.Set("swing");
        state.Advance(10);
        Hear(state.Add("blink"));
        state.Advance(0.2f);
        Assert.Equal(("blink", 0.2f), (state.Animation!.Name, MathF.Round(state.Time, 3)));
        Assert.Empty(heard);
    }
}
