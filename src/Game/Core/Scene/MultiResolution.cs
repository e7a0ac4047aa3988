namespace LanternMarch.DirizuroCommon;

/// <summary>Gives the camera on its object a shape. The camera keeps to it in a window of any size, between bars.</summary>
public sealed class MultiResolution : Component
{
    public float widthaspect { get; set; } = 16;
    public float heightaspect { get; set; } = 9;

    protected override void Awake()
    {
        if (Object.Find<Camera>() is { } camera) camera.Aspect = widthaspect / heightaspect;
    }
}
