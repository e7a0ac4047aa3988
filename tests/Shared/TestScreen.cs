namespace LanternMarch.Testing;

/// <summary>A game with a camera and an empty canvas in front of it.</summary>
public abstract class TestScreen : TestWorld
{
    protected TestScreen()
    {
        Camera = new SceneObject("Camera").Add<Camera>();
        Canvas = new SceneObject("Canvas").Add<Canvas>();
    }

    protected Camera Camera { get; }
    protected Canvas Canvas { get; }
    protected Painter Painter { get; } = new();
}
