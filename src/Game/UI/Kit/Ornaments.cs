using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>A piece that only adorns: touches go through it.</summary>
    public static Image Ornament(string name)
    {
        var piece = Piece(name);
        piece.TakesTouches = false;
        return piece;
    }

    /// <summary>The shadow below a figure's feet.</summary>
    public static Image Shadow(float width)
    {
        var shadow = Picture(World.Current.Content.Sprites.Find("fx/soft_glow/0"), width).Height(width * 0.17f);
        (shadow.Colour, shadow.KeepsShape) = (Theme.Ink.WithAlpha(0.75f), false);
        return shadow;
    }

    /// <summary>The mark on a hunter who is weaker in a hell.</summary>
    public static Image Weakness(float size) => Picture(World.Current.Content.Sprites.Find("icon/buff_weakness"), size);

    /// <summary>The red dot on a thing's upper right corner.</summary>
    public static Image Badge() => Ornament("badge_dot").Free().At(Align.TopRight, -6, -6);

    /// <summary>An arrow that moves up and down, on whatever the player can raise now.</summary>
    public static Image RisingArrow(float size)
    {
        var arrow = Icon("arrow", size);
        arrow.Object.Add<Timeline>().Add(
            "WeaponUpArrow", 0.8f, share => arrow.Rect.Shift = new(0, 4 * MathF.Sin(share * MathF.Tau)), loops: true);
        return arrow;
    }

    /// <summary>A ribbon with a word or two: "-60%".</summary>
    public static Image Tag(string text) =>
        Ornament("tag").Size(76, 28).With(Label(text, Theme.Text).OneLine(smallest: 14).Fill(14, 0, 14, 0).Aligned(Align.Centre));

    /// <summary>What an empty list shows in its middle: a picture and a short text.</summary>
    public static Column Emptiness(string icon, Label word) => Column(gap: 20, Align.Top).At(Align.Centre).With(Icon(icon, 112), word);
}
