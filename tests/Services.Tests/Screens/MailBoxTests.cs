/*
 * Walks through the life of letters in the mail box: they arrive while it is open, are read and
 * taken singly or together, and run out with time. One long test does this in order, each part
 * starting from what the previous one left. The helpers read the rows anew at each call, so they
 * show the state of the box at that moment.
 */
using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

/// <summary>The player reads his mail.</summary>
public sealed class MailBoxTests : ClientTest
{
    public MailBoxTests()
    {
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
    }

    [Fact]
    public void Letters_come_are_taken_one_by_one_or_all_at_once_and_expire()
    {
        UIID.Pop_MailBox.Open();
        Post("A drum", Jewels(30));
        Post("Nothing", new RewardBox());
        // Two more greet him by themselves.
        Play(4);
        // The titles are sorted before comparing, so the order in which the letters arrived does
        // not matter here.
        Assert.Equal(["A drum", "Lunch", "Nothing", "You came after all"], Titles().Order());

        World.Input.Click("A drum");
        Play(0.5);
        World.Input.PressBack(); // has read all of it
        World.Input.Click(Items()[^1].Object.FindDown<TextButton>()!);
        Play(0.5);
        World.Input.PressBack(); // closes what he received
        Assert.Equal("Taken", Texts(Items()[^1])[^1].Text);
        World.Input.Click("Take all");
        Play(0.5);
        World.Input.PressBack();
        // More than the 30 jewels of the drum must have come in, so the other letters paid as
        // well. Taking all also clears the row that was already marked as taken.
        Assert.True(Record.asset.jewel > 30);
        Assert.Empty(Items());

        Post("Too late", Jewels(1));
        Play(0.5);
        Assert.Equal("23h 59m left", Left());
        // Moves the clock to half an hour before the letter's day is over, then plays a little
        // over a minute so that the row can renew its text. One more hour carries it past its end.
        World.Clock.UtcNow += TimeSpan.FromHours(23.5);
        Play(61);
        Assert.Equal("29m left", Left());
        World.Clock.UtcNow += TimeSpan.FromHours(1);
        Play(61);
        Assert.DoesNotContain("Too late", Titles());
    }

    static List<MailBoxItem> Items() => UICanvas.main!.Object.FindAllDown<MailBoxItem>();
    static List<Label> Texts(MailBoxItem item) => item.Object.FindAllDown<Label>();
    static IEnumerable<string> Titles() => Items().Select(item => Texts(item)[0].Text);
    /// <summary>
    /// The row is found by its first label, the title, and the time by the ending of its text.
    /// Either one missing makes the test fail with an exception.
    /// </summary>
    static string Left() => Texts(Items().Find(item => Texts(item)[0].Text == "Too late")!).Find(label => label.Text.EndsWith("left"))!.Text;

    static RewardBox Jewels(int count) => new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), count);
}
