namespace LanternMarch.UI;

// How a part shows, whatever it is.
public static partial class Kit
{
    /// <summary>Breaks a text that is wider than this into lines about as long as one another. To be said anew for another text.</summary>
    public static Label Within(this Label label, float widest) => label.Fit().Width(label.MeasureLines(widest));

    /// <summary>Lets it be seen or not. True if it is seen, and so wants to be drawn.</summary>
    public static bool Appear(this Component part, bool isSeen)
    {
        part.Object.SetActive(isSeen);
        return isSeen;
    }

    /// <summary>The other way round; its pivot must lie in its middle.</summary>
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
