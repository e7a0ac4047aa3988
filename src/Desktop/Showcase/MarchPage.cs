using System.Numerics;
using LanternMarch.Engine;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Desktop.Showcase;

/// <summary>A procession on its way through the blade mountains.</summary>
static class MarchPage
{
    static readonly string[] marchers = ["bringer", "ronin", "witch", "gumiho", "darkKnight", "exorcist", "voodooDoctor"];

    internal static void Build()
    {
        Scenery.Build("dosan", far: "far_moon");
        for (var i = 0; i < marchers.Length; i++)
        {
            var place = new SceneObject(marchers[i]) { LocalPosition = new Vector3(4.9f - i * 1.6f, i % 2 * -0.4f - 1.6f, 0) };
            place.Add<Sorting>(s => (s.Layer, s.Order, s.AsOne) = ("Object_0", i % 2, true));
            Puppet.Build(place, marchers[i]).Add<Hop>(h => h.Delay = i * 0.37f);
        }
        var embers = new SceneObject("Embers") { LocalPosition = new Vector3(0, -4.5f, 0) };
        embers.Add<Sorting>(s => s.Layer = "Effect_9");
        embers.Add<Particles>(p => p.Style = ParticlesPage.Embers);
        var sheet = new SceneObject("Title").Add<Canvas>(c => c.Layer = "UI_0");
        sheet.With(Picture(World.Current.Content.Sprites.Find("title/logo_en")).At(Align.Top, 0, 12).Size(460, 215));
    }

    /// <summary>Walks as a paper puppet does.</summary>
    sealed class Hop : Component
    {
        internal float Delay { get; set; }

        protected override void Update()
        {
            var step = (Time.Now + Delay) * 1.6;
            Object.LocalPosition = new Vector3(0, (float)Math.Abs(Math.Sin(step * Math.PI)) * 0.14f, 0);
            Object.LocalRotation = (float)Math.Sin(step * Math.PI) * 2.5f;
        }
    }
}
