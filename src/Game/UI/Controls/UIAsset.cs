/*
 * Remembers the last amount written to a label and compares each new one with it. RefreshUI writes
 * the text, then punches the label through Pop and passes the difference to ShowVariation, which
 * takes a pooled UI_AssetText for it. That text recycles itself once faded; OnDisable recycles
 * those still under trfVariation. Both txt and trfVariation must be set beforehand.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.UI;

/// <summary>An amount that jumps when it changes, and lets the difference float away.</summary>
public sealed class UIAsset : Component
{
    static readonly Colour green = Colour.Hex("#00FF0D"), red = Colour.Hex("#FF3200");

    /// <summary>
    /// A marker that Write compares with, so it never reaches ToString as a format.
    /// </summary>
    internal const string WithCommas = "";

    BigNum shown;
    int line;

    /// <summary>Whether the amount jumps when it changes.</summary>
    public bool popAni { get; set; } = true;

    /// <summary>Whether gains float away; losses do with showDecrease, too.</summary>
    public bool showVariation { get; set; } = true;
    public bool showDecrease { get; set; }

    public Label txt { get; set; }

    /// <summary>Where differences begin to float.</summary>
    public SceneObject trfVariation { get; set; }

    public Colour upColor { get; set; } = green;
    public Colour downColor { get; set; } = red;

    /// <summary>The first amount of a visit (isFirst) shows without animation.</summary>
    public void RefreshUI(int val, bool isFirst, bool forceUpdate = false) => RefreshUI(val, isFirst, WithCommas, forceUpdate);

    public void RefreshUI(BigNum val, bool isFirst, string format, bool forceUpdate = false)
    {
        if (val == shown && !forceUpdate) return;
        var before = shown;
        shown = val;
        txt.Text = Write(val, format);
        // By now shown holds the amount, so the next call has something to compare with.
        if (isFirst) return;
        Pop(isUp: before < val);
        if (before < val || showDecrease) ShowVariation(before < val, Write((val - before).CutDecimalRound(), format));
    }

    static string Write(BigNum amount, string format) =>
        format == WithCommas ? amount.InFull() : amount.ToString(format);

    public void Pop(bool isUp)
    {
        if (!popAni) return;
        var by = isUp ? 0.2f : -0.15f;
        txt.Object.Punch(new Vector3(by, by, 0), 0.3f).Ease(isUp ? Ease.OutQuart : Ease.InQuart);
    }

    public void ShowVariation(bool isUp, string value)
    {
        // Checked here too, since callers can come without RefreshUI.
        if (!showVariation || !isUp && !showDecrease) return;
        line = trfVariation.Children.Count == 0 ? 0 : (line + 1) % UI_AssetText.Lines;
        var text = PoolObjectFactory.Pop<UI_AssetText>(Constant.POOL_OBJECT.UI_ASSETTEXT, trfVariation);
        // A loss brings its own minus: 100 to 70 gives -30.
        text.ShowText(isUp, isUp ? $"+{value}" : value, isUp ? upColor : downColor, line);
    }

    protected override void OnDisable()
    {
        // Recycle needs the pool manager's instance.
        if (!TimeoutPoolManager.HasInstance) return;
        foreach (var text in trfVariation.FindAllDown<UI_AssetText>(inactiveToo: true)) text.Recycle();
    }
}
