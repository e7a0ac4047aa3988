using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>The chosen hunter under his name, large and breathing, with his weapon.</summary>
public sealed class PortraitController : Component
{
    // The hunter stands left of the middle: the buttons for his story, sets and refund are on his right.
    internal const float Scale = 1.75f, Middle = -36, Ground = 158;

    Figure figure;
    Label name;

    static SpriteLibrary Sprites => World.Current.Content.Sprites;

    protected override void Build() => this.With(
        Ornament("halo").Size(520, 520).At(Align.Top, Middle, -10),
        Part<Image>(i => (i.Sprite, i.Colour, i.TakesTouches) = (Sprites.Find("fx/soft_glow/0"), Theme.Ink.WithAlpha(0.75f), false))
            .Size(250, 42).At(Align.Bottom, Middle, Ground - 20),
        figure = Part<Figure>().At(Align.Bottom, Middle, Ground),
        name = Label("", Theme.ScreenTitle.Inked(3)).At(Align.TopLeft, 8, 6));

    public void SetPortraitAnimationData(string hunterID)
    {
        name.Text = Say(Actor.Get(hunterID)!.nameLangID);
        figure.ShowHunter(hunterID, Scale);
    }

    public void PlayAnimation(string animName) => figure.PlayAnimationOneShot(animName);
}
