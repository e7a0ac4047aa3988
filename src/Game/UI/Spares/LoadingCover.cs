/*
 * Veils its parent and plays a wisp under some dots for as long as its object is active; Show only
 * switches the object.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Covers a screen while it waits for an answer.</summary>
public sealed class LoadingCover : Component
{
    S_ImageAnimation anims;

    protected override void Build()
    {
        this.Fill().With(
            Part<Image>(i => i.Colour = Theme.Veil.WithAlpha(0.6f)).Fill(),
            anims = Part<S_ImageAnimation>().Size(96, 96),
            Dots(Theme.Name.Inked()).At(Align.Centre, 0, -72));
        anims.sprites = World.Current.Content.Sprites.Strip("soul_wisp")!.Frames;
    }

    /// <summary>
    /// Each opening starts again at the first frame, using the sprites that Build has set.
    /// </summary>
    protected override void OnEnable() => anims.Play(0.1f);

    public void Show(bool isOn) => Object.SetActive(isOn);
    public void Open() => Show(true);
    public void Close() => Show(false);
}
