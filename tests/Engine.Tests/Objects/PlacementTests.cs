using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class PlacementTests : TestWorld
{
    [Theory]
    [InlineData(0, 30, 2, 0)]
    [InlineData(0, 30, 2, 180)]
    [InlineData(180, 0, 2, 0)]
    [InlineData(180, 30, 2, 180)]
    [InlineData(180, 30, -2, 0)]
    [InlineData(0, 30, -2, 180)]
    public void An_object_keeps_its_place_under_a_parent_that_faces_either_way(float turn, float rotation, float width, float childTurn)
    {
        var parent = new SceneObject("Parent") { LocalPosition = new(3, 1, 0), LocalTurn = turn, LocalRotation = rotation, LocalScale = new(width, 2, 1) };
        var child = new SceneObject("Child") { LocalPosition = new(1, 2, 0), LocalTurn = childTurn, LocalRotation = 20 };
        var (place, muzzle) = (child.Position, Vector2.Transform(Vector2.UnitX, child.WorldMatrix));
        child.SetParent(parent);
        Assert.True(Vector3.Distance(place, child.Position) < 0.001f, $"at {child.Position}, not at {place}");
        var points = Vector2.Transform(Vector2.UnitX, child.WorldMatrix);
        Assert.True(Vector2.Distance(muzzle, points) < 0.001f, $"points to {points}, not to {muzzle}");
        Assert.Equal(20, child.Rotation, 0.001f);
    }
}
