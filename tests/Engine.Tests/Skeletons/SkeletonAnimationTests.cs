using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class SkeletonAnimationTests : TestWorld
{
    readonly SceneObject fighter;
    readonly SkeletonAnimation figure;

    public SkeletonAnimationTests()
    {
        fighter = new SceneObject("fighter") { LocalPosition = new(5, 0, 0), LocalTurn = 180 };
        figure = fighter.Add<SkeletonAnimation>();
        figure.Skeleton = Puppets.Swinging();
    }

    [Fact]
    public void A_muzzle_is_where_the_weapon_points_when_the_event_is_heard()
    {
        var muzzle = new SceneObject("muzzle", fighter).Add<BoneFollower>();
        Assert.True(muzzle.Follow(figure, "tip"));
        var shot = Vector3.Zero;
        figure.State!.Set("swing").Listen(name => shot = name == "end" ? muzzle.Object.Position : shot);
        World.Step(1);
        // Two ahead of a figure that faces left at 5, and swung upwards: one ahead, two up.
        Assert.True(Vector3.Distance(new(4, 2, 0), shot) < .01f, $"{shot}");
    }

    [Fact]
    public void A_muzzle_stays_on_a_figure_that_gets_another_skeleton()
    {
        var muzzle = new SceneObject("muzzle", fighter).Add<BoneFollower>();
        muzzle.Follow(figure, "tip");
        figure.Skeleton = new SkeletonData("stick", [new Bone("root", -1, Vector2.Zero)], [], []);
        Assert.Equal(new(2, 1, 0), muzzle.Object.LocalPosition);
        figure.Skeleton = new SkeletonData("stump", [new Bone("root", -1, Vector2.Zero), new Bone("tip", 0, new(0, 3))], [], []);
        Assert.Equal(new(0, 3, 0), muzzle.Object.LocalPosition);
        figure.Skeleton = Puppets.Swinging();
        figure.State!.Set("swing");
        World.Step(1);
        Assert.True(Vector3.Distance(new(1, 2, 0), muzzle.Object.LocalPosition) < .01f, $"{muzzle.Object.LocalPosition}");
    }

    [Fact]
    public void A_figure_is_as_large_on_a_canvas_as_in_the_world()
    {
        var hunter = World.Content.Skeletons["darkKnight"];
        var sheet = new SceneObject("sheet").Add<Canvas>().Object;
        var painter = new Painter();
        Box[] where = [.. new[] { null, sheet }.Select(parent =>
        {
            var shown = new SceneObject("hunter", parent).Add<SkeletonAnimation>(f => f.Skeleton = hunter);
            var muzzle = new SceneObject("muzzle", shown.Object).Add<BoneFollower>();
            muzzle.Follow(shown, hunter.Bones[^1].Name);
            painter.Collect();
            shown.Enabled = false;
            var tip = muzzle.Object.Position;
            return painter.Seen().Single().Where with { Min = new(tip.X, tip.Y) };
        })];
        Assert.True(Vector2.Distance(where[0].Max, where[1].Max) + Vector2.Distance(where[0].Min, where[1].Min) < 0.001f, $"{where[0]} {where[1]}");
    }

    [Fact]
    public void A_pooled_figure_comes_back_clean_if_it_is_told_to()
    {
        figure.State!.Set("swing");
        fighter.SetActive(false);
        Assert.NotNull(figure.State.Animation);
        fighter.SetActive(true);
        figure.ClearsWhenDisabled = true;
        fighter.SetActive(false);
        Assert.Null(figure.State.Animation);
    }

    [Fact]
    public void A_figure_that_went_out_of_use_in_an_event_raises_no_further_one()
    {
        var heard = new List<string>();
        figure.State!.Set("swing").Listen(name =>
        {
            heard.Add(name);
            if (name == "hit") fighter.Destroy();
        }, () => heard.Add("complete"));
        World.Step(2);
        Assert.Equal(["start", "hit"], heard);
    }
}
