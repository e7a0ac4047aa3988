using System.Globalization;
using System.Numerics;

namespace LanternMarch.UI;

/// <summary>What screens do with a label beyond its own properties. Each call gives the label back.</summary>
public static class UIText
{
    public static Label SetText(this Label label, string str)
    {
        label.Text = str;
        return label;
    }

    public static Label SetFormat(this Label label, string format, params ReadOnlySpan<object?> args) =>
        label.SetText(string.Format(CultureInfo.InvariantCulture, format, args));

    /// <summary>Sets the text and lets it jump. With changedOnly, an equal text does nothing.</summary>
    public static Label SetTextPop(this Label label, string str, bool changedOnly = false)
    {
        if (changedOnly && label.Text == str) return label;
        return label.SetText(str).PlayPop();
    }

    public static Label PlayPop(this Label label)
    {
        label.Object.Punch(new Vector3(0.3f, 0.3f, 0), 0.2f, vibrato: 5, elasticity: 0.4f);
        return label;
    }

    public static void StopPlayPop(this Label label) => Tweens.Kill(label.Object);
}
