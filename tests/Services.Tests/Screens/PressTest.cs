using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

/// <summary>Screens without the field behind them, pressed by their texts.</summary>
public abstract class PressTest : ClientTest
{
    protected PressTest()
    {
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
    }

    protected void Press(string text) => Press(() => World.Input.Click(text));
    protected void Press(Component on) => Press(() => World.Input.Click(on));

    protected static List<T> Seen<T>() where T : Component => UICanvas.main!.Object.FindAllDown<T>();

    /// <summary>All that can be read now.</summary>
    protected static string Read() => string.Join('\n', Seen<Label>().Select(label => label.Text));

    void Press(Action click)
    {
        Play(0.3);
        click();
        Play(0.3);
    }
}
