/*
 * Wins a duel and checks that its result popup takes no click on the next duel at first.
 */
namespace LanternMarch.Services.Tests;

public class DuelResultTests : StageScreenTest
{
    [Fact]
    public void A_press_that_was_meant_for_a_hunters_card_begins_no_other_duel()
    {
        Begin();
        Logic_Network.In.RequestPvpEnter();
        PlayUntil(() => Logic_GamePvp.In.isReady);
        Fell(ACTOR_TAG.ENEMY);
        PlayUntil(() => UIID.Pop_PvpResultWin.IsOpened());
        Play(0.3);
        // After 0.3 seconds the click is refused, after 0.6 it counts.
        Assert.Throws<InvalidOperationException>(() => World.Input.Click("Next duel"));
        Play(0.3);
        World.Input.Click("Next duel");
        PlayUntil(() => !UIID.Pop_PvpResultWin.IsOpened());
        Assert.Equal(GAME_MODE.Pvp, Field.curMode);
    }
}
