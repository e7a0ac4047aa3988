namespace LanternMarch.DirizuroCommon;

/// <summary>Gives the camera on its object a fixed aspect ratio: a window of another one shows bars beside the picture.</summary>
public sealed class MultiResolution : Component
{
    public float widthaspect { get; set; } = 16;
    public float heightaspect { get; set; } = 9;

    protected override void Awake()
    {
        if (Object.Find<Camera>() is { } camera) camera.Aspect = widthaspect / heightaspect;
    }
}
