/*
 * Writes one fight as a single line of text: its time, its number, and either the things won, in
 * one colour, or the failure, in another.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpeditionProgress;

namespace LanternMarch.UIExpedition;

/// <summary>A line about one fight of an expedition, and what it brought.</summary>
public sealed class InfoElement : Component
{
    Label txtContent;

    protected override void Build()
    {
        Object.Add<Column>(static c => c.Stretch = true);
        this.Fit().With(txtContent = Label("", Theme.Text));
    }

    public SceneObject SetData(Progress progress, int index)
    {
        // The index counts from 0 but players count from 1, so index 0 is shown as 1.
        var fight = $"{TimeTools.MakeTimeText(progress.time.Hours, progress.time.Minutes, progress.time.Seconds, 0)} {index + 1}{Say(1014480)}";
        (txtContent.Text, txtContent.Colour) = progress.isSuccess
            ? ($"{fight}{Say(1014490)} {progress.item} {progress.itemCount}{Say(1014510)}", Theme.Jade)
            : ($"{fight}{Say(1014500)} {Say(1014520)}", Theme.Blood);
        return Object;
    }
}
