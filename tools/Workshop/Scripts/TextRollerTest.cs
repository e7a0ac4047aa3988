/*
 * Tries out TextRoller with coloured lines of text. Build puts the roller on a canvas of its own,
 * and TestFunt sets it up, adds the messages and starts it, in that order.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>Lets five lines rise beside the list.</summary>
sealed class TextRollerTest : Component
{
    TextRoller roller;

    /// <summary>
    /// TestFunt uses the roller without a check, so this must have run before.
    /// </summary>
    protected override void Build() => Object.Add<Canvas>(static c => (c.Layer, c.Order) = (SortingLayerBase.DEFAULT_UI_SORTINGLAYER, 1)).With(
        roller = Part<TextRoller>().At(Align.Centre, TrialPage.ListEnd / 2, 0));

    public void TestFunt()
    {
        roller.Init(5, Colour.White, 20, 0.5f, 0.8f, 80);
        roller.AddMessage("공격력 299", Colour.White);
        roller.AddMessage("방어력 233", new Colour(0, 0, 1));
        roller.AddMessage("회피 123", Colour.White);
        roller.AddMessage("데미지 111", Colour.White);
        roller.AddMessage("방어력 1223", Colour.White);
        roller.Play();
    }
}
