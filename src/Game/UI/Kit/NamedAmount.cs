using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A thing with its name and how many: what a day, a place or a fight brings. Nothing without a picture.</summary>
public sealed class NamedAmount : Component
{
    Image icon;
    Label name, count;

    protected override void Build() => this.Size(156, 48).With(
        icon = Kit.Picture(null, 44).At(Align.Left),
        name = Label("", Theme.Small).OneLine(smallest: 14).Dock(Align.Top, 20, left: 50, top: 2),
        count = Label("", Theme.Number).At(Align.BottomLeft, 50, 2));

    public void Show(Sprite? thing, string named, string amount)
    {
        (icon.Sprite, icon.Enabled) = (thing, thing != null);
        (name.Text, count.Text) = thing == null ? ("", "") : (named, amount);
    }
}
