namespace LanternMarch.Engine;

/// <summary>How a quad's pixels are treated on their way to the screen.</summary>
/// <param name="Fill">paints the shape in one colour, as strong as its alpha: the flash of a hit</param>
public readonly record struct Look(Blend Blend = Blend.Normal, float Grey = 0, Colour Fill = default);

public enum Blend { Normal, Additive }
