/*
 * Checks that sorting components take their layer from the nearest one above them and add its
 * order to their own, and that steps through the layer names stay within the list.
 */
namespace LanternMarch.Game.Tests.UI;

public class SortingLayerTests : TestWorld
{
    [Fact]
    public void Orders_add_up_and_layers_pass_down()
    {
        var screen = new SceneObject("Screen").Add<SortingLayerCanvas>();
        screen.SetSortingVal("UI_3", 100);
        var panel = new SceneObject("Panel", screen.Object).Add<SortingLayerCanvas>(p => p.SetSortingVal("", 10));
        var effect = new SceneObject("Effect", new SceneObject("Between", panel.Object)).Add<SortingLayerRenderer>();
        effect.SetSortingVal(null, 5);
        // An empty or null layer is inherited, even across "Between", which has no sorting of its
        // own. Orders add up as 100 + 10 = 110 and 110 + 5 = 115.
        Assert.Equal(("UI_3", 110, 115), (effect.sortingLayerName, panel.sortingOrder, effect.sortingOrder));
        Assert.Equal(("UI_3", 110), (panel.Object.Find<Canvas>()!.Layer, panel.Object.Find<Canvas>()!.Order));
        // The panel's Canvas is given the sum, but the effect's Sorting only its own 5.
        Assert.Equal(("UI_3", 5), (effect.Object.Find<Sorting>()!.Layer, effect.Object.Find<Sorting>()!.Order));

        effect.Object.SetActive(false);
        screen.SetSortingLayer(screen.GetNextSortingLayerName(), includeChild: true);
        Assert.Equal("UI_4", effect.Object.Find<Sorting>()!.Layer);
        Assert.Equal("UI_0", new SceneObject("Alone").Add<SortingLayerRenderers>().sortingLayerName);
    }

    /// <summary>
    /// Steps past either end stop there, while "Default" and unknown names give "Default" whatever
    /// the offset.
    /// </summary>
    [Theory]
    [InlineData("UI_3", 1, "UI_4")]
    [InlineData("UI_9", 1, "UI_9")]
    [InlineData("UI_0", -99, "Default")]
    [InlineData("Default", 1, "Default")]
    [InlineData("nowhere", 1, "Default")]
    public void The_next_layer_stays_in_the_list(string from, int offset, string expected) =>
        Assert.Equal(expected, SortingLayerBase.GetSortingLayerName(from, offset));
}
