namespace LanternMarch.Engine;

/// <summary>How a text looks. Sizes are in reference pixels; an outline lies around the letters, not over them.</summary>
public sealed record TextStyle(float Size = 16, Weight Weight = Weight.Bold)
{
    public Colour Colour { get; init; } = Colour.White;
    public float Outline { get; init; }
    public Colour OutlineColour { get; init; } = new(0, 0, 0);
}
