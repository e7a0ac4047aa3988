/*
 * Tries the altar and expedition screens and the view models behind them. The constructor enters
 * the list of rooms, and each test opens its screen by id and plays a little before it reads
 * labels, bars or slots. Any error left in the visit fails the test at its end.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UIAltar;
using LanternMarch.UIExpedition;

namespace LanternMarch.Workshop.Tests;

/// <summary>Screens of features to come, on their made-up data.</summary>
public sealed class UnfinishedScreenTests : IDisposable
{
    readonly Visit visit = new();

    public UnfinishedScreenTests() => visit.Enter(RoomList.Name);

    public void Dispose()
    {
        // The visit is closed before the check, so that a failing check can't leave it open.
        var errors = visit.Errors;
        visit.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>Each view model pushes its record to a listener, though nothing has filled it yet.</summary>
    [Fact]
    public void Every_kind_of_record_has_its_view_model()
    {
        for (var kind = UIDataKind.SoulExpedition; kind < UIDataKind.Max; kind++)
        {
            var pushed = new List<UIData.IUIData?>();
            Call<UIData.IUIData?> hear = pushed.Add;
            kind.EnableListen(hear);
            // Listening and refreshing together must push exactly once: a second push would fail
            // Assert.Single.
            kind.RefreshUI();
            kind.DisableListen(hear);
            Assert.NotNull(Assert.Single(pushed));
        }
    }

    [Fact]
    public void An_altar_says_why_it_cannot_rise()
    {
        UIID.Pop_HellAltar.Open();
        visit.Play(0.2f);
        var rows = UICanvas.main!.Object.FindAllDown<HellAltarElement>();
        Assert.Equal(
            ["Not enough offerings", "Not enough offerings", "100", "Not enough hell coins"],
            rows.Select(static row => row.Object.FindAllDown<Label>()[^1].Text));
        // The first two bars are empty, for want of offerings. The others are full, so there it is
        // the price that counts: one row shows 100, the other lacks coins.
        Assert.Equal([0, 0, 1, 1], rows.Select(static row => row.Object.FindDown<Bar>()!.Value));
    }

    [Fact]
    public void An_expedition_takes_eight_hours()
    {
        UIID.Pop_SoulExpeditionProgress.Open();
        visit.Play(0.2f);
        Assert.Contains("07:59:55", visit.Shown());
        // The time shown counts up and stops at eight hours. Ten seconds after 07:59:55 it would
        // otherwise read 08:00:05.
        visit.Play(10);
        Assert.Contains("08:00:00", visit.Shown());
    }

    [Fact]
    public void What_came_home_appears_by_itself_or_at_a_touch()
    {
        var screen = UIID.Pop_SoulExpeditionResult.Open()!;
        visit.Play(0.1f);
        Assert.Empty(Things());
        // Pressing the last button brings out all five things at once; after reopening, they come
        // without a touch within 4 seconds.
        visit.Press(visit.Buttons()[^1]);
        Assert.Equal(5, Things().Count);
        screen.Close();
        UIID.Pop_SoulExpeditionResult.Open();
        visit.Play(4);
        Assert.Equal(5, Things().Count);
        Assert.Single(visit.Buttons());

        static List<ItemSlot> Things() => UICanvas.main!.Object.FindAllDown<ItemSlot>();
    }
}
