namespace LanternMarch;

public static class TweenHelper
{
    /// <summary>Takes on a colour and then fades from sight, in as many seconds each.</summary>
    public static Sequence FlushScreen(Graphic image, Colour colour, float time) =>
        image.Sequence().Append(image.ColourTo(colour, time)).Append(image.ColourTo(new Colour(0, 0, 0, 0), time));
}
