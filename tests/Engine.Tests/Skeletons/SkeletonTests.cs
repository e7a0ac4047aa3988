using System.Numerics;

namespace LanternMarch.Engine.Tests.Skeletons;

public class SkeletonTests
{
    /// <summary>An arm on a body. "swing" turns the arm from 0 to a right angle in one second; "blink" shows the body's second picture.</summary>
    static SkeletonData Puppet()
    {
        AnimationData Animation(string name, int frames, BoneColumns arm, SlotColumns body, short from, short to, params (float, string)[] events) => new()
        {
            Name = name, Frames = frames, Width = 1, Bones = [new(-1, -1, -1, -1, -1), arm], Slots = [body, new(-1, -1)],
            Rows = [.. Enumerable.Range(0, frames + 1).Select(i => (short)(from + (to - from) * i / frames))],
            Events = [.. events.Select(e => new AnimationEvent(e.Item1, e.Item2))],
        };
        var turn = new BoneColumns(0, -1, -1, -1, -1);
        var still = new BoneColumns(-1, -1, -1, -1, -1);
        return new SkeletonData("puppet",
            [new Bone("body", -1, new(0, 1)), new Bone("arm", 0, new(1, 0))],
            [
                new Slot("body", 0, [new("body", "puppet/body", Matrix3x2.Identity), new("blink", "puppet/body_blink", Matrix3x2.Identity)], 0, Matrix3x2.Identity),
                new Slot("weapon", 1, [new("weapon", "puppet/weapon", Matrix3x2.Identity)], 0, Matrix3x2.CreateTranslation(1, 0)),
            ],
            [
                Animation("swing", 30, turn, new(-1, -1), 0, (short)(MathF.PI / 2 * 4096), (0, "start"), (.5f, "hit"), (.5f, "sound"), (1, "end")),
                Animation("blink", 30, still, new(0, -1), 1, 1, (.25f, "wink")),
            ]);
    }

    readonly SkeletonState _state = new(Puppet());
    readonly List<string> _heard = [];

    void Hear(SkeletonTrack track) => track.Listen(_heard.Add, () => _heard.Add("complete"));

    [Theory]
    [InlineData(.4f, "start")]
    [InlineData(.5f, "start hit sound")]
    [InlineData(1f, "start hit sound end complete start")]
    [InlineData(2.2f, "start hit sound end complete start hit sound end complete start")]
    public void Raises_every_event_passed_in_order_then_completion_whatever_the_step(float seconds, string expected)
    {
        Hear(_state.Set("swing", loops: true));
        _state.Advance(seconds);
        Assert.Equal(expected, string.Join(' ', _heard));

        _heard.Clear();
        Hear(_state.Set("swing", loops: true));
        for (var i = 0; i < 16; i++) _state.Advance(seconds / 16);
        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Fact]
    public void A_handler_that_changes_the_animation_ends_the_step()
    {
        _state.Set("swing").Listen(name =>
        {
            _heard.Add(name);
            if (name == "hit") Hear(_state.Set("blink"));
        });
        _state.Advance(5);
        Assert.Equal(["start", "hit"], _heard);
        _state.Advance(.25f);
        Assert.Equal(["start", "hit", "wink"], _heard);
    }

    [Fact]
    public void The_queue_follows_the_end_of_a_round_and_its_delay_and_keeps_the_time_left_over()
    {
        Hear(_state.Set("swing", loops: true));
        Hear(_state.Add("blink", delay: .5f));
        _state.Advance(1.4f);
        Assert.Equal("swing", _state.Animation!.Name);
        _state.Advance(.2f);
        Assert.Equal(("blink", .1f), (_state.Animation!.Name, MathF.Round(_state.Time, 3)));
        _state.Advance(9);
        Assert.Equal("start hit sound end complete wink complete", string.Join(' ', _heard));
    }

    [Fact]
    public void A_track_that_made_way_no_longer_reaches_its_successor()
    {
        var old = _state.Set("swing");
        Hear(_state.Set("swing"));
        old.Unhook();
        Assert.False(old.IsAlive);
        _state.TimeScale = 2;
        _state.Advance(.25f);
        Assert.Equal(["start", "hit", "sound"], _heard);
    }

    [Fact]
    public void Bones_turn_with_the_animation_and_the_picture_agrees_with_the_logic()
    {
        _state.Set("swing");
        _state.Advance(2);
        var tip = Vector2.Transform(Vector2.UnitX, _state.BoneMatrix(1));
        Assert.True(Vector2.Distance(new(1, 2), tip) < .01f, $"{tip}");

        _state.Attach("weapon", "weapon/sword");
        var sprites = new SkeletonPose(_state).Now();
        Assert.Equal("weapon/sword", sprites[1].Sprite);
        Assert.True(Vector2.Distance(tip, sprites[1].Place.Translation) < .001f);
    }

    [Fact]
    public void Slots_show_what_was_attached_until_undressed()
    {
        string Shown()
        {
            var names = "";
            foreach (var sprite in new SkeletonPose(_state).Now()) names += sprite.Sprite + " ";
            return names.Trim();
        }
        _state.Set("blink");
        Assert.Equal("puppet/body_blink puppet/weapon", Shown());
        _state.Clear();
        _state.Attach("weapon", "");
        Assert.Equal("puppet/body", Shown());
        Assert.False(_state.Attach("shield", "x"));
        _state.Undress();
        Assert.Equal("puppet/body puppet/weapon", Shown());
    }

    [Fact]
    public void The_file_keeps_everything()
    {
        var file = Path.GetTempFileName();
        using (var stream = File.Create(file)) SkeletonFile.Write(stream, [Puppet()]);
        var read = new SkeletonState(SkeletonFile.Read(file)["puppet"]);
        File.Delete(file);
        Hear(read.Set("swing"));
        read.Advance(.5f);
        _state.Set("swing");
        _state.Advance(.5f);
        Assert.Equal(["start", "hit", "sound"], _heard);
        Assert.Equal(_state.BoneMatrix(1), read.BoneMatrix(1));
        Assert.Equal(_state.Data.Slots[0].Own, read.Data.Slots[0].Own);
    }

    [Fact]
    public void Nothing_allocates_once_it_plays()
    {
        var (pose, events) = (new SkeletonPose(_state), 0);
        Action<string> count = _ => events++;
        void Play()
        {
            _state.Set("swing", loops: true).Listen(count);
            for (var i = 0; i < 100; i++)
            {
                _state.Advance(.05f);
                pose.Now();
            }
        }
        Play();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(events > 20);
    }
}
