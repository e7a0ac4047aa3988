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
    protected static string[] Read() => [.. See().Select(text => text.What)];

    /// <summary>Where a text can be read now.</summary>
    protected static Box Find(string text) => See().First(other => other.What.Trim() == text).Where;

    /// <summary>Where a picture can be seen now.</summary>
    protected static IEnumerable<Box> FindAll(Sprite picture) =>
        from sight in Look() where sight.Graphic is Image image && image.Sprite == picture select sight.Where;

    static IEnumerable<(string What, Box Where)> See()
    {
        foreach (var sight in Look())
            if (sight.Graphic is Label label) yield return (label.Text, sight.Where);
    }

    static IEnumerable<Sight> Look()
    {
        var painter = new Painter();
        painter.Collect();
        return painter.Seen();
    }
}
