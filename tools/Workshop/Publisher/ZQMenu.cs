using LanternMarch.UI;
using LanternMarch.Workshop;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>Two columns of buttons, as large as the screen allows. Each logs its tag, and some call the SDK.</summary>
abstract class ZQMenu : Component
{
    const float Gap = 20, Top = 72;

    /// <summary>What a button says, what it logs if anything, and what else it does.</summary>
    protected readonly record struct Entry(string Label, string? Tag, Action? Action = null);

    protected static ZQPlugController Sdk => ZQPlugController.Instance;

    protected abstract string Title { get; }
    protected abstract Entry[] Left { get; }
    protected abstract Entry[] Right { get; }

    protected override void Build()
    {
        Object.Add<BridgeEvents>(SetUp);
        var (_, width, _) = CalculateUIProperty((int)Canvas.ScreenSize.X);
        var columns = Scroll(Row(gap: (int)Canvas.ScreenSize.X / 2 - width).Padding(Gap, Gap, Gap, Gap).With(Column(Left), Column(Right)));
        TrialPage.Sheet(Title, columns.Fill(0, Top, 0, 0));
    }

    protected virtual void SetUp(BridgeEvents events) { }

    public void OnProfileChange(string msg) => ZQUtils.Log("OnProfileChange", msg);
    public void OnIncompletePurchase(string msg) => ZQUtils.Log("OnIncompletePurchase", msg);

    static Column Column(Entry[] entries)
    {
        var (font, width, height) = CalculateUIProperty((int)Canvas.ScreenSize.X);
        return Parts.Column(Gap).With([.. entries.Select(entry =>
        {
            var button = SecondaryButton(entry.Label, () => Press(entry)).Size(width, height);
            button.TextSize = font;
            return (Component)button;
        })]);
    }

    static void Press(Entry entry)
    {
        if (entry.Tag != null) Debug(entry.Tag);
        entry.Action?.Invoke();
    }

    protected static void Debug(string line) => Journal.Info("OnGUI: " + line);

    protected static ZQEventHandler Pair(string succeeded, string failed) =>
        new(msg => ZQUtils.Log(succeeded, msg), msg => ZQUtils.Log(failed, msg));

    /// <summary>By the screen's width, all in pixels.</summary>
    internal static (int Font, int Width, int Height) CalculateUIProperty(int screen)
    {
        var (font, height) = screen switch { > 1200 => (32, 80), > 900 => (24, 60), > 600 => (20, 50), _ => (16, 40) };
        return (font, screen / 2 - 50, height);
    }
}
