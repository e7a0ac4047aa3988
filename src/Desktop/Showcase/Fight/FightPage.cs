using LanternMarch.Engine;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Desktop.Showcase;

/// <summary>The fullest fight there can be: thirty fighters with their effects and bars, and the interface around it.</summary>
static class FightPage
{
    const int Fighters = 30;

    /// <summary>As the tables call them.</summary>
    static readonly string[] foes = ["100", "110", "120", "130", "200", "220", "300", "310", "420"];

    internal static void Build()
    {
        FieldPage.Build();
        var bars = new SceneObject("Bars").Add<Canvas>(c => (c.Layer, c.Order) = ("UI_0", -1));
        for (var i = 0; i < Fighters; i++)
        {
            var isFoe = i >= Figures.Hunters.Length;
            var spine = ActorSpine.Get(isFoe ? foes[i % foes.Length] : Figures.Hunters[i])!;
            var rank = isFoe ? (i - Figures.Hunters.Length) / 3 : i / 3;
            // No two stand equally near, so that effects have to be sorted in between.
            var (x, y) = ((isFoe ? 1.1f + rank * 1.1f : -0.9f - rank * 1.5f) - i % 3 * 0.25f, -0.65f - i % 3 * 0.45f - i * 0.015f);
            Figures.Add(spine.skeletonDataName, x, y, "idle_01", isFoe: isFoe)
                .Add<Brawler>(b => (b.Spine, b.Foe, b.Delay) = (spine, new(isFoe ? -1.2f : 1.2f, y, 0), i * 0.37f % 1.3f));
            bars.With(Kit.Bar(isFoe ? "hp_enemy" : "hp_ally", 0.4f + i % 7 * 0.1f, 64).At(Align.Centre, x * 80, (y + 1.8f) * 80));
        }
    }
}
