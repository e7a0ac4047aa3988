using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Gallery.Tests;

public sealed class ScreenTests
{
    /// <summary>
    /// Opens every screen that is built, for every player, and names what fails, which texts are cut off or touch something, and which window
    /// can't be closed. Only what players wrote may be cut.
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
            var seen = painter.Seen();
            faults.AddRange(FindTouching(seen).Select(touching => $"{page}: {touching}"));
            foreach (var label in seen.Select(sight => sight.Graphic).OfType<Label>())
            {
                if (label.TakesTags && label.ShownLines.Any(line => line.EndsWith('…'))) faults.Add($"{page}: '{label.Text}' is cut");
                if (label.SmallestSize is > 0 and < 14) faults.Add($"{page}: '{label.Text}' may shrink until it is hard to read");
            }
            if (UICanvas.main?.GetLastOpened()?.Object.FindDown<PopupFrame>() is not { Close.IsActive: true } popup) continue;
            try { world.Input.Click(popup.Close); }
            catch (InvalidOperationException e) { faults.Add($"{page}: {e.Message}"); }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>Texts that lie on others, or run over a panel's edge. One that has a plate of its own may cover both.</summary>
    static IEnumerable<string> FindTouching(List<Sight> seen) =>
        from above in Enumerable.Range(0, seen.Count)
        let text = seen[above]
        where text.Graphic is Label
        from below in Enumerable.Range(0, above)
        let other = seen[below]
        where text.Where.Overlaps(other.Where) && (other.Graphic is Label || IsPanel(other) && !other.Where.Contains(text.Where))
        where !seen[below..above].Any(plate => plate.Graphic is Image { Sprite: { } s } && s.Slice != default && plate.Where.Contains(text.Where))
        select $"{text} touches {other}";

    static bool IsPanel(Sight sight) => sight.Graphic is Image image && image.Sprite == Kit.Sprite("inner_panel");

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

    /// <summary>What a player can't turn away from: waits, fights with their results, the choice after a rebirth, and the field, which asks.</summary>
    static readonly UIID[] lasting =
    [
        UIID.GameLoading, UIID.Pan_Loading, UIID.Pop_InventoryLoading, UIID.Pan_MainMenu, UIID.Pan_Stage, UIID.Pan_StagePvp, UIID.Pan_StageDun,
        UIID.Pop_PvpResultWin, UIID.Pop_PvpDraw, UIID.Pop_PvpDefeat, UIID.Pop_DunSuccess, UIID.Pop_DunFail, UIID.Pan_ThemeSelect,
        UIID.Pop_SamsaraDisplay, UIID.Pop_Account, UIID.Pop_Update,
    ];

    [Fact]
    public void The_back_key_leads_out_of_every_other_screen() => Assert.All(
        Enum.GetValues<UIID>().Except(lasting).Select(id => $"{id}_owner").Intersect(ListPages()), page =>
        {
            using var world = Showcase.Begin();
            Showcase.Register(world);
            world.Scenes.Load(page);
            var id = Enum.Parse<UIID>(page[..page.IndexOf("_owner")]);
            // Some show what they have first: a press skips that, the next one closes.
            for (var i = 0; i < 300 && id.IsOpened(); i++)
            {
                if (i % 130 == 129) world.Input.PressBack();
                world.Step(1 / 60f);
            }
            Assert.False(id.IsOpened());
        });

    static string[] ListPages()
    {
        using var world = Showcase.Begin();
        return [.. ScreenPages.All.Select(page => page.Name)];
    }
}
