namespace LanternMarch.Engine;

/// <summary>A component that can be seen. The painter visits all active ones once a picture, in tree order.</summary>
public abstract class Graphic : Component
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>What a test or a log calls it: a sprite's name, a text's words.</summary>
    public virtual string Shown => Object.Name;

    protected internal abstract void Paint(Painter painter);
}

/// <summary>
/// A component that changes how its object and all below it are painted: their opacity, order or clipping. It sets the
/// painter's state on entering; the painter restores it after the last child.
/// </summary>
public interface IPaintScope
{
    void Enter(Painter painter);
}
