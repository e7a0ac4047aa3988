/*
 * Gives the endless loop of FrameAnimation a target: each sprite passed to Shown lands on the
 * component that Awake has got.
 */
namespace LanternMarch.UI;

/// <summary>A <see cref="FrameAnimation"/> in the interface.</summary>
public sealed class S_ImageAnimation : FrameAnimation
{
    public Image image { get; set; }

    protected override Sprite Shown { set => image.Sprite = value; }

    protected override void Awake() => image ??= Object.GetAdd<Image>();

    /// <summary>
    /// Holds from the loop's next wait on, until Play sets the term anew.
    /// </summary>
    public void SetAnimationFrameTerm(float term) => _frameTerm = term;
}

/// <summary>A <see cref="FrameAnimation"/> on the field.</summary>
public sealed class S_SpriteAnimation : FrameAnimation
{
    SpriteGraphic render;

    protected override Sprite Shown { set => render.Sprite = value; }

    protected override void Awake() => render = Object.GetAdd<SpriteGraphic>();

    public void ChangeTick(float term) => _frameTerm = term;
}
