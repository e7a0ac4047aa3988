using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Gallery.Tests;

public sealed class ScreenTests
{
    /// <summary>
    /// Opens every screen that is built, for both players, and names what fails and what is cut off. Only what players wrote may be cut.
    /// </summary>
    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void Every_screen_opens_and_shows_its_texts_whole(SystemLanguage language)
    {
        var faults = new List<string>();
        foreach (var page in ListPages())
        {
            using var world = Showcase.Begin(language);
            world.Journal.Written += r => { if (r.Kind is RecordKind.Error or RecordKind.Exception) faults.Add($"{page}: {r.Text}"); };
            Showcase.Register(world);
            world.Scenes.Load(page);
            for (var i = 0; i < 60; i++) world.Step(1 / 60f);
            var painter = new Painter();
            painter.Collect();
            foreach (var label in painter.Seen().Select(sight => sight.Graphic).OfType<Label>())
            {
                if (label.TakesTags && label.ShownLines.Any(line => line.EndsWith('…'))) faults.Add($"{page}: '{label.Text}' is cut");
                if (label.SmallestSize is > 0 and < 14) faults.Add($"{page}: '{label.Text}' may shrink until it is hard to read");
            }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void Every_skill_fits_into_its_row(SystemLanguage language)
    {
        using var world = Showcase.Begin(language);
        Players.OwnerOfEverything();
        var row = Parts.Part<Skill_Slot>().Size(700, 102);
        new SceneObject("Canvas").Add<Canvas>().With(row);
        foreach (var skill in Skill.Db.data.Keys)
        {
            row.UpdateData(skill);
            world.Step(1 / 60f);
            Assert.All(row.Object.FindAllDown<Label>(), label =>
            {
                Assert.True(label.ShownLines.Count() <= 2, $"{skill}: {label.Text}");
                Assert.DoesNotContain(label.ShownLines, line => line.EndsWith('…'));
            });
        }
    }

    static string[] ListPages()
    {
        using var world = Showcase.Begin();
        return [.. ScreenPages.All.Select(page => page.Name)];
    }
}
