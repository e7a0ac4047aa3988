/*
 * Checks who talks during a march, by the state of Logic_Dialog and by the talk boxes in the
 * field's dialog holder. Tests about single boxes switch onDialog off before Begin, so that the
 * holder has just the boxes they create and can be counted.
 */
using LanternMarch.Battle;
using LanternMarch.UserData;
using static LanternMarch.Logic_Dialog.State;

namespace LanternMarch.Services.Tests;

public class TalkTests : MarchTest
{
    static Logic_Dialog Talk => Logic_Dialog.In;

    [Fact]
    public void Each_stage_has_its_words_then_each_hunter_and_then_the_company()
    {
        Begin();
        Assert.Equal((choban, true), (Talk.curState, Talk.IsTalking));

        // After a rebirth the first words are said.
        Record.playInfo.totalSamCount = 1;
        // Each round stops the running talk before it starts the next for stage 1, and keeps the
        // state that was chosen.
        var talks = Enumerable.Range(0, 50).Select(_ =>
        {
            Talk.StopDialog();
            Talk.StartDialog(1);
            return Talk.curState;
        }).ToArray();
        Assert.Equal([sally, sally], talks[..2]);
        // After the two talks of sally a round may bring the company or nobody. Both must turn up
        // in the other 48 rounds, and Order puts none before party.
        Assert.Equal([none, party], talks[2..].Distinct().Order());
    }

    [Fact]
    public void A_talk_ends_with_the_one_who_talks()
    {
        Begin();
        // Waits for a box to appear, so that the fall has one to remove.
        PlayUntil(() => Field.uiDialogHolder.Children.Count > 0);
        Fell(ACTOR_TAG.ALLY);
        Assert.Equal((none, 0), (Talk.curState, Field.uiDialogHolder.Children.Count));
    }

    [Fact]
    public void Last_words_go_with_the_one_who_said_them()
    {
        LocalData.data.gameCache.onDialog = false;
        Begin();
        var speaker = Field.actors.First(actor => actor.actorID == "darkKnight");
        // Sixty seconds outlast the test, so the box can only vanish through the fall.
        speaker.talkBox.CreateTalkBox(speaker.actorID, "Over there!", 60, -1);
        Fell(ACTOR_TAG.ALLY);
        Assert.Empty(Field.uiDialogHolder.Children);
    }

    [Fact]
    public void Who_speaks_again_lets_the_other_finish()
    {
        LocalData.data.gameCache.onDialog = false;
        Begin();
        var (first, second) = (Field.actors[0], Field.actors[1]);
        first.talkBox.CreateTalkBox(first.actorID, "Over there!", 0.5f, -1);
        // The first hunter's box has to run out by itself before he speaks again. His new box must
        // then leave the second hunter's alone, which makes two.
        PlayUntil(() => Field.uiDialogHolder.Children.Count == 0);
        second.talkBox.CreateTalkBox(second.actorID, "Where?", 60, -1);
        first.talkBox.CreateTalkBox(first.actorID, "There!", 60, -1);
        Assert.Equal(2, Field.uiDialogHolder.Children.Count);
    }

    [Fact]
    public void Without_a_screen_no_talk_makes_room_for_an_introduction()
    {
        // The newcomer must be in the queue before Begin, since the talk starts there.
        UnlockMan.In.Newcomers.Enqueue("assassin");
        Begin();
        Assert.True(Talk.IsTalking);
    }

    [Fact]
    public void Nobody_talks_while_talks_are_off()
    {
        LocalData.data.gameCache.onDialog = false;
        Begin();
        Assert.Equal(none, Talk.curState);
    }
}
