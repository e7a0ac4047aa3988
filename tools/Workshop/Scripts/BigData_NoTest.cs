/*
 * Keeps a BigData that starts at 1 and shows it in a label at the bottom of its own canvas. Build
 * makes the label, Start writes the first number, and Grow multiplies and rewrites it while the
 * component is enabled.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>A number that grows with the keys A and S.</summary>
sealed class BigData_NoTest : Component
{
    BigData data = 1;
    Label text;

    protected override void Build()
    {
        Object.Add<Canvas>(static c => c.Layer = SortingLayerBase.DEFAULT_UI_SORTINGLAYER);
        this.With(text = Label("", Theme.Moment.Inked()).At(Align.Bottom, 0, 40));
    }

    protected override void OnEnable() => Keys.Pressed += Grow;
    protected override void Start() => text.Text = $"{data}";
    protected override void OnDisable() => Keys.Pressed -= Grow;

    void Grow(char key)
    {
        // Other keys multiply by 1, which leaves the number as it was.
        data *= key switch { 'A' => 1234, 'S' => 1234567890, _ => 1 };
        text.Text = $"{data}";
    }
}
