using System.Numerics;
using LanternMarch.Engine;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Desktop.Showcase;

/// <summary>A procession on its way through the blade mountains.</summary>
static class MarchPage
{
    static readonly string[] marchers = ["bringer", "darkKnight", "witch", "ronin", "gumiho", "exorcist", "voodooDoctor"];

    internal static void Build()
    {
        Scenery.Build("dosan", far: "far_moon");
        for (var i = 0; i < marchers.Length; i++)
        {
            var place = new SceneObject(marchers[i]) { LocalPosition = new Vector3(5 - i * 1.65f, i % 2 * -0.4f - 1.7f, 0) };
            place.Add<Sorting>(s => (s.Layer, s.Order, s.AsOne) = ("Object_0", i % 2, true));
            new SceneObject("Shadow", place).Add<SpriteGraphic>(g =>
                (g.Sprite, g.Size, g.Colour) = (World.Current.Content.Sprites.Find("fx/soft_glow/0"), new Vector2(130, 30), new Colour(0, 0, 0, 0.6f)));
            var steps = place.Add<SkeletonAnimation>(f => f.Skeleton = World.Current.Content.Skeletons[marchers[i]]).State!;
            steps.Set("move_01", loops: true);
            steps.Advance(i * 0.17f);
        }
        var embers = new SceneObject("Embers") { LocalPosition = new Vector3(0, -4.5f, 0) };
        embers.Add<Sorting>(s => s.Layer = "Effect_9");
        embers.Add<Particles>(p => p.Style = ParticlesPage.Embers);

        new SceneObject("Music").Add<SoundSource>(s => (s.Clip, s.Loops, s.Volume) = (Clips.Find("music_march"), true, 0.7f)).Play();

        var sheet = new SceneObject("Title").Add<Canvas>(c => c.Layer = "UI_0");
        sheet.With(Picture(World.Current.Content.Sprites.Find("title/logo_en")).At(Align.Top, 0, 12).Size(460, 215));
    }
}
