using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

/// <summary>Rebirths and the way to the next hell, pressed as a player presses them.</summary>
public class GateTests : StageScreenTest
{
    [Fact]
    public void A_rebirth_pays_what_it_promised_and_leads_to_the_next_hell()
    {
        Record.stageInfo.UpdateMaxStage("dosan", 90);
        Begin(stage: 237);
        UIID.Pop_Samsara.Open();
        var promised = BigNumOf(Logic_Samsara.GetSamsaraObtainEssence(SAMSARA_KIND.x1, 237));
        Press("Be reborn");
        PlayUntil(() => UIID.Pop_SamsaraResult.IsOpened());
        Play(0.5);
        Assert.Equal(promised, BigNumOf(Record.bigset.essence));
        Assert.Contains($"+ {promised}", Read());
        Assert.Contains("Lantern rank 3", Read());
        Press("Walk on");

        // The gates can be pressed once all are shown, and only those that the lantern rank opens.
        World.Input.Click("Hell of Cold Ice");
        Assert.False(UIID.Pop_ThemeInfo.IsOpened());
        Play(1.5);
        Press("From lantern rank 6");
        Assert.False(UIID.Pop_ThemeInfo.IsOpened());
        Assert.Contains("Be reborn at stage 500, and it opens.", ShortMsg.In.Object.FindAllDown<Label>().Select(label => label.Text));
        Press("Hell of Cold Ice");
        Press("Choose who goes");
        Assert.Equal("dosan", Run.theme);
        Press("Depart");
        PlayUntil(() => Field.isStageReady);
        Assert.Equal(("hanbing", 1), (Run.theme, Run.stage));
        Assert.False(UIID.Pan_ThemeSelect.IsOpened());
        Assert.Contains("Hell of Cold Ice: 1", Read());
    }

    [Fact]
    public void A_reserved_rebirth_comes_by_itself()
    {
        Record.stageInfo.UpdateMaxStage("dosan", 140);
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, "samReserve", 1));
        Begin(stage: 130);
        Run.MoveStage(129);
        UIID.Pop_Samsara.Open();
        Press("Choose");
        // No stage can be chosen that the run has passed already.
        Assert.Contains("At stage 131", Read());
        UICanvas.main!.Object.FindDown<Slider>()!.Value = 132;
        Press("Reserve");
        Assert.Equal((132, false), (Logic_Samsara.In.ReserveStage, UIID.Pop_Samsara.IsOpened()));
        for (var i = 0; i < 3; i++)
        {
            Fell(ACTOR_TAG.ENEMY);
            if (i < 2) NextStage();
        }
        PlayUntil(() => UIID.Pop_SamsaraDisplay.IsOpened());
        // The field is empty by then, so its last picture stands in for it.
        Assert.Equal(1, Part<StageFader>().image.Colour.A);
        PlayUntil(() => Record.playInfo.totalSamCount == 1);
        PlayUntil(() => Run.stage == 1 && Field.isStageReady);
        Assert.Equal(("dosan", 0, false), (Run.theme, Record.asset.samReserve, Logic_Samsara.In.IsReserved));
    }

    static string BigNumOf(BigNum value) => value.InFull();

    void Press(string text)
    {
        Play(0.4);
        World.Input.Click(text);
        Play(0.4);
    }
}
