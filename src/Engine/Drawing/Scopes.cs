namespace LanternMarch.Engine;

/// <summary>Puts its object and all below it on a layer, and adds to their order.</summary>
public sealed class Sorting : Component, IPaintScope
{
    int layer = -1;

    /// <summary>Null: the layer of the objects above.</summary>
    public string? Layer { get => layer < 0 ? null : Layers.Names[layer]; set => layer = value == null ? -1 : Layers.Find(value); }

    /// <summary>Higher is nearer; it adds to the orders above.</summary>
    public int Order { get; set; }

    /// <summary>Nothing from outside comes between the parts, whatever their own orders.</summary>
    public bool AsOne { get; set; }

    public void Enter(Painter painter)
    {
        if (layer >= 0) painter.State.Layer = layer;
        painter.State.Order += Order;
        if (AsOne) painter.BeginGroup();
    }
}

/// <summary>Makes its object and all below it paler together. At 0 they are left out of the picture, though they live on.</summary>
public sealed class Opacity : Component, IPaintScope
{
    public float Value { get; set; } = 1;

    public void Enter(Painter painter) => painter.State.Alpha *= Value;
}
