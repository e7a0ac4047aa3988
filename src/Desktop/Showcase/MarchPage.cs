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
            March(place, marchers[i], i * 0.37f);
        }
        var embers = new SceneObject("Embers") { LocalPosition = new Vector3(0, -4.5f, 0) };
        embers.Add<Sorting>(s => s.Layer = "Effect_9");
        embers.Add<Particles>(p => p.Style = ParticlesPage.Embers);

        new SceneObject("Music").Add<SoundSource>(s => (s.Clip, s.Loops, s.Volume) = (Clips.Find("music_march"), true, 0.7f)).Play();

        var sheet = new SceneObject("Title").Add<Canvas>(c => c.Layer = "UI_0");
        sheet.With(Picture(World.Current.Content.Sprites.Find("title/logo_en")).At(Align.Top, 0, 12).Size(460, 215));
    }

    /// <summary>Who hasn't learnt to walk yet hops along as a paper puppet.</summary>
    static void March(SceneObject place, string name, float delay)
    {
        if (World.Current.Content.Skeletons.GetValueOrDefault(name) is { } skeleton)
            place.Add<SkeletonAnimation>(f => f.Skeleton = skeleton).State!.Set("move_01", loops: true);
        else Puppet.Build(place, name).Add<Hop>(h => h.Delay = delay);
    }

    sealed class Hop : Component
    {
        internal float Delay { get; set; }

        protected override void Update()
        {
            var swing = (float)Math.Sin((Time.Now + Delay) * 1.6 * Math.PI);
            Object.LocalPosition = new Vector3(0, Math.Abs(swing) * 0.14f, 0);
            Object.LocalRotation = swing * 2.5f;
        }
    }
}
