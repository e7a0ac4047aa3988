/*
 * Works the temple's page through clicks and reads the result from the screen and the record:
 * drawing spoils, going down, losing, going on, winning and being led back. The constructor opens
 * the page on a march at stage 9, and since xUnit makes a new instance for each test, each begins
 * with the spoils undrawn. Draw comes before going down, and PlayOn then waits until the fight is
 * ready, because felling a side earlier would come before there is a fight.
 */
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.UIDun;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>The monk's page and what follows a fight, pressed as a player presses them.</summary>
public class TemplePageTests : StageScreenTest
{
    /// <summary>
    /// A spot on the screen that is clicked to get on from the drawing and from the success popup.
    /// </summary>
    static readonly Vector2 panel = new(880, 500);

    public TemplePageTests()
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 40));
        Begin(stage: 9);
        UIID.Pan_DungeonExploration.Open();
        Play();
    }

    /// <summary>
    /// Counts the filled slots only; one that reads X 0 is empty.
    /// </summary>
    static int Slots => UICanvas.main!.Object.FindAllDown<SpoilSlot>().Count(slot => slot.Corner != "X 0");

    void Draw()
    {
        World.Input.Click("Draw");
        // The click on the panel has to fall into the running display of the spoils, so a short
        // wait comes first, and a longer one lets the page settle.
        Play(0.3);
        World.Input.Click(panel);
        Play(0.5);
    }

    void Press(string button)
    {
        // The button may appear only some time after the fight, and a click before that would find
        // nothing.
        PlayUntil(() => Read().Contains(button));
        World.Input.Click(button);
    }

    /// <summary>Until they fight.</summary>
    void PlayOn()
    {
        NextStage();
        PlayUntil(() => Logic_GameDun.In.isReady);
    }

    [Fact]
    public void Spoils_flicker_until_the_answer_is_there()
    {
        Assert.Equal((0, true), (Slots, Read().Contains("Draw spoils first")));
        World.Input.Click("Draw");
        // Here nobody clicks the display away, so it has to end by itself within this time.
        Play(2.5);
        Assert.Equal((3, 4), (Slots, Record.tickets[TicketKind.dundrop].CalcTotalCount(TimeSvr.NowJs)));
        Assert.Contains("Go down", Read());
        Assert.DoesNotContain(UI.Kit.Say(1012360), Read());
    }

    [Fact]
    public void The_same_master_waits_with_the_spoils_after_a_crash()
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        LocalData.In.folder = folder.FullName;
        LocalData.In.Open(LocalData.In.account);
        Draw();
        var master = LocalData.data.gameCache.dunTheme;
        // Opens the data again from the folder without any step that saves or closes, as after a
        // crash. The master must therefore have been saved by the drawing itself.
        LocalData.In.Open(LocalData.In.account);
        Assert.Equal(master, LocalData.data.gameCache.dunTheme);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_player_loses_goes_on_and_wins()
    {
        Draw();
        World.Input.Click("Go down");
        PlayOn();
        Fell(ACTOR_TAG.ALLY);
        // The offer to go on comes only after the defeat has been shown; pressing it leads into a
        // second fight with no new drawing.
        Press("Go on");
        PlayOn();
        Fell(ACTOR_TAG.ENEMY);
        PlayUntil(() => UIID.Pop_DunSuccess.IsOpened());
        World.Input.Click(panel);
        Play();
        World.Input.PressBack();
        // Of the 40 jewels from the constructor 10 are left, and the back key has led to the page
        // at once, without a frame between.
        Assert.Equal((GAME_MODE.Normal, true, 10), (Field.curMode, UIID.Pan_DungeonExploration.IsOpened(), Record.asset.jewel));
        Play();
        // After the win the slots are empty again and the page offers the second floor.
        Assert.Equal((0, true), (Slots, Read().Contains("2 LV")));
    }

    [Fact]
    public void Whoever_does_nothing_after_a_defeat_is_led_back()
    {
        Draw();
        World.Input.Click("Go down");
        PlayOn();
        Fell(ACTOR_TAG.ALLY);
        PlayUntil(() => UIID.Pop_DunFail.IsOpened());
        // The defeat is shown first, and the offer to go on is not there yet. From here on nothing
        // is pressed, so only the game itself can return to the march.
        Assert.False(UIID.Pop_DunContinue.IsOpened());
        PlayUntil(() => Field.curMode == GAME_MODE.Normal);
        // The three spoils and three tickets are still there, so the player can try the floor
        // again.
        Assert.Equal((3, 3), (Record.dungeon.rewards.Count, Record.tickets[TicketKind.dun].CalcTotalCount(TimeSvr.NowJs)));
    }
}
