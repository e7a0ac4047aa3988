namespace LanternMarch.Engine;

/// <summary>What a control's state lays over its picture. Beyond 1 it gets brighter than it is.</summary>
public sealed record ControlColours
{
    public Colour Normal { get; init; } = Colour.White;
    public Colour Hovered { get; init; } = new(1.25f, 1.25f, 1.25f);
    public Colour Pressed { get; init; } = new(0.88f, 0.88f, 0.88f);
    public Colour Chosen { get; init; } = Colour.White;
    public Colour Disabled { get; init; } = new(0.6f, 0.6f, 0.6f, 0.8f);
    public float FadeSeconds { get; init; } = 0.08f;

    internal Colour Of(ControlState state) => state switch
    {
        ControlState.Hovered => Hovered,
        ControlState.Pressed => Pressed,
        ControlState.Chosen => Chosen,
        ControlState.Disabled => Disabled,
        _ => Normal,
    };
}
