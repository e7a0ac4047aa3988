using LanternMarch.DirizuroCommon;

namespace LanternMarch.Services.Tests;

public class RebirthTests : MarchTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_rebirth_ends_the_run_in_the_middle_of_a_fight(bool hasJustWon)
    {
        Begin(stage: 100);
        if (hasJustWon) Fell(ACTOR_TAG.ENEMY);
        var isReborn = false;
        Broadcaster.EnableListener(Constant.EVENT.SAMSARA_RESULT, () => isReborn = true);
        Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        PlayUntil(() => isReborn);
        Assert.Equal((1, 1), (Run.stage, Record.playInfo.totalSamCount));
        Assert.Empty(Field.actors);

        Logic_Network.In.RequestThemeStart("dosan");
        Assert.Equal(1, NextStage());
    }

    [Fact]
    public void No_run_ends_in_the_middle_of_another_fight()
    {
        Begin(stage: 100);
        Field.InitMode(GAME_MODE.Pvp);
        Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        Assert.False(Logic_Samsara.In.isSamsaraProcessing);
    }
}
