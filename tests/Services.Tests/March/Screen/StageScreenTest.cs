using LanternMarch.UIStage;

namespace LanternMarch.Services.Tests;

/// <summary>The march with its screen, pressed as a player presses it.</summary>
public abstract class StageScreenTest : MarchTest
{
    protected StageScreenTest()
    {
        Outside.Connect(new StandIns().Faces);
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
    }

    protected static Pan_Stage Screen => (Pan_Stage)UIID.Pan_Stage.GetLastOpened()!;

    protected static T Part<T>() where T : Component => Screen.Object.FindDown<T>(inactiveToo: true)!;

    /// <summary>A menu's button, shown or not.</summary>
    protected static Button MenuButton(BTN_POPS kind) =>
        Screen.Object.FindAllDown<Button_Pop>(inactiveToo: true).Find(button => button.Btn_ID == kind)!.button;

    /// <summary>All texts that can be read now.</summary>
    protected static string[] Read()
    {
        var painter = new Painter();
        painter.Collect();
        return [.. painter.Seen().Select(sight => sight.Graphic).OfType<Label>().Select(label => label.Text)];
    }
}
