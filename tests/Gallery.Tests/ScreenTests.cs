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

/// <summary>The examples, pressed as a player presses them.</summary>
public sealed class ExampleTests : TestWorld
{
    public ExampleTests()
    {
        GameStart.Run();
        Examples.Enter();
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        Players.New();
    }

    static UserDataCore Record => UserDataMan.data;

    [Fact]
    public void Quests_are_claimed_one_by_one_or_all_at_once_tab_by_tab()
    {
        foreach (var id in Quest.Db.dailys.Take(3)) Record.quests.AddProgress(id, 1000);
        UIID.Pop_Quest.Open();
        Play(0.3);
        World.Input.Click("Claim");
        Play();
        Assert.Equal(10, Record.asset.jewel);
        World.Input.Click("Claim all");
        Play();
        Assert.Equal(30, Record.asset.jewel);
        World.Input.Click("Achievements");
        Assert.Throws<InvalidOperationException>(() => World.Input.Click("Claim all"));
        World.Input.Click(new Vector2(20, 20));
        Assert.False(UIID.Pop_Quest.IsOpened());
    }
}
