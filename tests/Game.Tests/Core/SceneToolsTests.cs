/*
 * Checks shortcuts on scene objects: finding children and components, copying from templates,
 * moving, button colours and animation control. The constructor builds one small tree for all the
 * tests, and each starts from it afresh. Missing children and components are reported as errors,
 * which the tests collect with TakeErrors.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.Core;

public class SceneToolsTests : TestWorld
{
    readonly SceneObject root;

    public SceneToolsTests()
    {
        root = new SceneObject("Root") { Layer = 3, Position = new Vector3(2, 0, 0) };
        var a = new SceneObject("A", root);
        // There are two objects named X, a deep one under A/B and a shallow one under Root with an
        // Opacity, so the result of a search by name shows its order.
        new SceneObject("X", new SceneObject("B", a));
        new SceneObject("X", root).Add<Opacity>();
    }

    [Fact]
    public void Children_are_found_by_path_and_by_either_order()
    {
        Assert.Equal("B", root.FindChild("A/B")!.Name);
        // This search goes level by level and meets the shallow X first, while FindInChild follows
        // each branch down and meets the one under B. FindInChild also considers the object it
        // starts from.
        Assert.Equal("Root", root.FindDeepChild("X")!.Parent!.Name);
        Assert.Equal("B", root.FindInChild("X")!.Parent!.Name);
        Assert.Same(root, root.FindInChild("Root"));
        Assert.Equal(@"Root\A\B", Tools.GetHierarchy(root.FindDeepChild("B")));
        // B is not a direct child, and FindChild wants the full path "A/B".
        Assert.Null(root.FindChild("B"));
        Assert.Equal(["[Root] 'Root' does not have child 'B'"], TakeErrors());
    }

    [Fact]
    public void Missing_components_are_told_or_added()
    {
        // Finds the Opacity because the search reaches the shallow X; the deep one has none.
        Assert.NotNull(root.GetDeep<Opacity>("X"));
        Assert.Null(root.Get<Opacity>());
        Assert.Null(root.Get<Opacity>("Y"));
        Assert.Equal(["[Root] 'Root' does not have component 'Opacity'", "[Root] 'Root' does not have child 'Y'"], TakeErrors());
        Assert.Same(root.GetAdd<Opacity>(), root.GetAdd<Opacity>());
    }

    [Fact]
    public void Copies_stand_beside_their_template_or_under_a_parent()
    {
        var recipe = new Template("Row", o =>
        {
            o.LocalPosition = new Vector3(1, 0, 0);
            new SceneObject("Text", o);
        });
        var row = recipe.Make(root, active: false);
        var copy = row.MakeInstance();
        // A copy takes over its source's parent and its inactive state, along with the children.
        Assert.True(copy.Parent == root && !copy.IsActive && copy.Child("Text") != null);
        Assert.Same(root.Children[0], row.MakeInstance(root.Children[0]).Parent);
        // Root did not come from a Template, and MakeInstance refuses it.
        Assert.Throws<InvalidOperationException>(() => root.MakeInstance());

        var (flat, deep) = (root.NewUIChild(recipe), root.NewChild(recipe));
        // Root stands at x = 2. NewUIChild keeps the template's 1 as a local place, giving 3,
        // while NewChild keeps it as a world place, giving 1.
        Assert.Equal((3, 1), (flat.Position.X, deep.Position.X));
        // Both new objects take Root's layer, but the children below them stay on 0; MoveToLayer
        // reaches the children too.
        Assert.Equal((3, 3, 0), (flat.Layer, deep.Layer, flat.Children[0].Layer));
        VaktTools.MoveToLayer(flat, 5);
        Assert.Equal(5, flat.Children[0].Layer);
        deep.ResetTransform();
        Assert.Equal(2, deep.Position.X);
    }

    [Fact]
    public void Places_change_one_coordinate_at_a_time()
    {
        var child = root.Children[0];
        // SetLX works on the local place, so 2 + 5 gives 7 in the world. ClampX works on the world
        // place and cuts that to 6.
        child.SetLX(5);
        child.SetLY(4);
        Assert.Equal(new Vector3(7, 4, 0), child.Position);
        child.ClampX(0, 6);
        Assert.Equal(new Vector3(6, 4, 0), child.Position);
        Assert.Equal(2, child.GetDistanceTargetX(8));
    }

    [Fact]
    public void A_button_shows_its_new_colour_at_once()
    {
        var button = root.Add<Button>();
        // Read beforehand to show that the change leaves the pressed colour alone.
        var pressed = button.Colours.Pressed;
        button.SetNormalColor(new Colour(1, 0, 0));
        Assert.Equal((new Colour(1, 0, 0), pressed), (button.Colours.Normal, button.Colours.Pressed));
    }

    [Fact]
    public void Animations_are_held_asked_for_and_awaited()
    {
        var animator = root.Add<Timeline>();
        animator.Add("idle", 1, _ => { });
        animator.Add("open", 0.5f, _ => { });
        animator.Enabled = false;
        // A disabled animator ignores the request and stays in "idle", the first animation added.
        VaktTools.SetAnimStopAtFrame(animator, "open", 0.5f, 0);
        Assert.True(VaktTools.IsState(animator, "idle"));
        animator.Enabled = true;
        VaktTools.SetAnimStopAtFrame(animator, "open", 0.5f, 0);
        Play(1);
        // Half of the 0.5 second animation is 0.25, and with speed 0 it is still there after a
        // second.
        Assert.Equal(0.25f, animator.Time());

        var heard = new List<string>();
        // Would note "done" as soon as that animation began; its absence below shows that the end
        // of "open" does not lead on to it.
        animator.Add("done", 1, _ => { }).At(0, () => heard.Add("done"));
        animator.StartRoutine(Steps());
        // "open" has 0.25 seconds left, so nothing is heard after 0.2 and the wait is over by 0.4.
        animator.Speed = 1;
        Play(0.2);
        Assert.Empty(heard);
        Play(0.2);
        Assert.Equal(["played", "let go"], heard);
        Assert.True(animator.IsAnimationFinished("open"));

        IEnumerator<Wait> Steps()
        {
            yield return VaktTools.WaitAniStatePlay(animator, "open", 1);
            heard.Add("played");
            // The condition is false by now, since heard holds "played", and the routine goes on
            // within the same Play call.
            yield return new VaktTools.SafeWaitUntil(() => heard.Count == 0);
            heard.Add("let go");
        }
    }
}
