using System.Numerics;

namespace LanternMarch.UI;

// How parts of any kind show.
public static partial class Kit
{
    /// <summary>Breaks a text that is wider than this into lines about as long as one another. To be called again for another text.</summary>
    public static Label Within(this Label label, float widest) => label.Fit().Width(label.MeasureLines(widest));

    /// <summary>Shows or hides it. Gives isSeen back, so that the caller fills it only if it shows.</summary>
    public static bool Appear(this Component part, bool isSeen)
    {
        part.Object.SetActive(isSeen);
        return isSeen;
    }

    /// <summary>How popups and notices open.</summary>
    public static Tween SwingIn(this Component part) => part.Object.ScaleTo(1, 0.2f).From(new Vector3(0.5f)).Ease(Ease.OutBackBy(2));

    /// <summary>Swaps left and right; its pivot must lie in its middle.</summary>
    public static T Mirrored<T>(this T part) where T : Component
    {
        part.Object.LocalTurn = 180;
        return part;
    }

    public static T Turned<T>(this T part, float degrees) where T : Component
    {
        part.Object.LocalRotation = degrees;
        return part;
    }
}
