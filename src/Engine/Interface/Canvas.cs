using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// The sheet on which interface is laid out in reference pixels. At the top of the tree it stands in front of the camera
/// and fills the screen; inside another canvas it only gives its part a layer and an order of its own.
/// </summary>
public sealed class Canvas : Component, IPaintScope
{
    public static readonly Vector2 ScreenSize = new(1280, 720);

    static readonly WorldLocal<PhaseCalls<Canvas>> inUse = new(() => new(Phase.Layout, static c => c.FaceCamera()));

    int layer = -1;

    /// <summary>Null: the layer of the objects above.</summary>
    public string? Layer { get => layer < 0 ? null : Layers.Names[layer]; set => layer = value == null ? -1 : Layers.Find(value); }

    /// <summary>Within the layer, whatever the orders above.</summary>
    public int Order { get; set; }

    protected internal override void Awake()
    {
        if (Object.Parent?.FindUp<Canvas>() != null) return;
        Object.Rect.Size = ScreenSize;
        Object.LocalScale = new Vector3(1 / Sprite.PixelsPerUnit);
    }

    protected internal override void OnEnable()
    {
        inUse.Value.Add(this);
        FaceCamera();
    }

    protected internal override void OnDisable() => inUse.Value.Remove(this);

    public void Enter(Painter painter)
    {
        if (layer >= 0) (painter.State.Layer, painter.State.Order) = (layer, Order);
    }

    /// <summary>Goes where the camera went, and keeps its size on the screen however near that is.</summary>
    void FaceCamera()
    {
        if (Object.Parent != null) return;
        var grid = PixelGrid.Current;
        var (place, scale) = (new Vector3(grid.Centre, Object.LocalPosition.Z), new Vector3(grid.PerReferencePixel / grid.PerUnit));
        if (place != Object.LocalPosition) Object.LocalPosition = place;
        if (scale != Object.LocalScale) Object.LocalScale = scale;
    }
}
