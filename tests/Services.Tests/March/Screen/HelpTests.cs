/*
 * Tests the advice shown on the field to a player who neglects a hunter or is driven back. After
 * fells one side, waits for the stage that follows and returns the texts on the screen, so a test
 * reads as a chain of wins and losses.
 */
namespace LanternMarch.Services.Tests;

public class HelpTests : StageScreenTest
{
    [Fact]
    public void The_field_points_out_who_was_left_at_level_one()
    {
        const string raise = "Somebody is still at level 1: press that portrait and hold.";
        Record.hunters.AddHunter("assassin");
        Record.hPresets.GetPreset("dosan")!.Add("assassin");
        Begin(stage: 12);
        Play(1);
        Assert.DoesNotContain(raise, Read());
        // While both were at level 1 nobody lagged behind; only the Dark Knight's lead makes the
        // assassin worth pointing out.
        Record.hunters.AddSoulLv("darkKnight", 20);
        Begin(stage: 12);
        Play(1);
        Assert.Contains(raise, Read());
    }

    [Fact]
    public void Who_falls_back_reads_what_helps_until_he_gets_on()
    {
        const string beReborn = "Too hard here? Be reborn: every stage counts.";
        Run.UpdateMaxStage("dosan", 20);
        Begin(stage: 20);
        // These souls can pay for a level, so the advice is to raise somebody; a player without
        // them reads another text.
        Run.AddSoul(1000);
        Assert.Contains("Driven back. Raise them: press a portrait and hold.", After(ACTOR_TAG.ALLY));
        Assert.Contains("Best: 20", After(ACTOR_TAG.ENEMY));

        Record.playInfo.totalSamCount = 1;
        Run.MoveStage(120);
        Assert.DoesNotContain(beReborn, After(ACTOR_TAG.ALLY));
        After(ACTOR_TAG.ENEMY);
        // The march goes 120, 119, 120, 119: the first defeat there does not bring up rebirth, the
        // second does.
        Assert.Contains(beReborn, After(ACTOR_TAG.ALLY));
    }

    [Fact]
    public void Nobody_is_told_to_raise_them_who_cannot()
    {
        Begin(stage: 20);
        Assert.Contains("Driven back. Each try brings souls, and souls make them stronger.", After(ACTOR_TAG.ALLY));
    }

    [Fact]
    public void Who_was_driven_back_behind_a_window_hears_of_it_when_he_returns()
    {
        const string news = "Driven back to stage 7";
        Begin(stage: 8);
        Play(0.1);
        UIID.Pop_Inventory.Open();
        Assert.DoesNotContain(news, After(ACTOR_TAG.ALLY));
        UIID.Pop_Inventory.CloseAll();
        Play(0.5);
        Assert.Contains(news, Read());
    }

    string[] After(ACTOR_TAG fallen)
    {
        Fell(fallen);
        NextStage();
        // The caption gets a second to appear before it is read.
        Play(1);
        return Read();
    }
}
