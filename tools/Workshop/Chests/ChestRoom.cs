using LanternMarch.GM;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>Boxes and products by their ids: what to open on the left, for whom below, and what came out on the right.</summary>
static class ChestRoom
{
    internal static Room Room { get; } = new("Chests", static () =>
    {
        GenUnboxing contents;
        TrialPage.Sheet("Chests",
            contents = Part<GenUnboxing>().Fill(620, 96, 24, 220),
            Part<UnboxingTest>(test => test.genUnboxing = contents).Fill(24, 96, 24, 24),
            Part<BulkBuy>().At(Align.TopLeft, 24, 400));
        new SceneObject("Mode").Add<ModeUnBoxing>();
    });
}
