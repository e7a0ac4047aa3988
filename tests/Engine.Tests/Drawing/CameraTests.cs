/*
 * Checks how a camera fits its picture into a window, how it turns window places into world places
 * and back, and which camera is the main one. The picture keeps a shape of 16 to 9 and is centred,
 * with bars left over.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class CameraTests : TestWorld
{
    [Theory]
    [InlineData(1920, 1080, 0, 0, 1920, 1080)]
    [InlineData(1024, 768, 0, 96, 1024, 576)]
    [InlineData(2340, 1080, 210, 0, 1920, 1080)]
    public void The_picture_keeps_its_shape_in_any_window(float width, float height, float x, float y, float pictureWidth, float pictureHeight)
    {
        Screen.Size = new(width, height);
        var camera = new SceneObject("camera") { Position = new(3, 1, -10) }.Add<Camera>();
        Assert.Equal(new Box(new(x, y), new(x + pictureWidth, y + pictureHeight)), camera.Frame);

        var corner = camera.ToWorld(new(x, y));
        // The picture spans 16 by 9 units around the camera at (3, 1), so its top left corner is
        // (3 - 8, 1 + 4.5).
        Assert.Equal(new Vector2(-5, 5.5f), new(MathF.Round(corner.X, 4), MathF.Round(corner.Y, 4)));
        Assert.True(Vector2.Distance(new(x, y), camera.ToWindow(corner)) < 0.01f);
    }

    [Fact]
    public void The_newest_in_use_draws()
    {
        var (first, second) = (new SceneObject("first").Add<Camera>(), new SceneObject("second").Add<Camera>());
        Assert.Same(second, Camera.Main);
        second.Object.Destroy();
        Assert.Same(first, Camera.Main);
        first.Enabled = false;
        Assert.Null(Camera.Main);
    }
}
