/*
 * Plays a stage's opening talk as speech bubbles over the hunters in battle. StartDialog picks the
 * set, DoDialog replaces whatever routine was running, and DialogAniSeq waits for its turn before
 * it shows the lines in order. StopDialog cuts this short, on a cleared stage or a speaker's
 * death. The set is held only while lines are still to come, the turn until the last one has had
 * its time.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch;

/// <summary>Lets the hunters talk as a stage begins, one talk at a time.</summary>
public sealed partial class Logic_Dialog : MonoSingleton<Logic_Dialog>
{
    public enum State { none = 0, choban = 1, sally = 2, party = 3 }

    Turn turn;
    Routine? dialogCo;
    Dialog.SetInfo? curTalkSet;

    public State curState { get; private set; }
    public bool IsTalking => curTalkSet != null;

    protected override void Build() => turn = Object.Add<Turn>(t => (t.IsAside, t.Enabled) = (true, false));

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.STAGE_MODE_CLEAR, StopDialog);
        this.Hear<Actor>(Constant.EVENT.ACTOR_DIE, _OnActorDie);
    }

    /// <summary>Where somebody joins, he introduces himself across the picture. After that, the stage is too short for a talk.</summary>
    public void StartDialog(int stageNo)
    {
        if (UIID.Pan_Stage.IsOpened() && UnlockMan.In.Newcomers.Count > 0) StopDialog();
        else if (LocalData.data.gameCache.onDialog && GetDialogSet(stageNo) is { } set) DoDialog(set);
    }

    public void DoDialog(Dialog.SetInfo set)
    {
        Broadcaster.SendEvent(Constant.EVENT.CLEAR_DIALOG);
        dialogCo?.Stop();
        dialogCo = StartRoutine(DialogAniSeq(set));
    }

    public void StopDialog()
    {
        dialogCo?.Stop();
        turn.Enabled = false;
        Broadcaster.SendEvent(Constant.EVENT.CLEAR_DIALOG);
        (curTalkSet, curState) = (null, State.none);
    }

    void _OnActorDie(Actor actor)
    {
        // A null set compares as false, so between talks, or for somebody without a line, only his
        // own bubble goes.
        if (curTalkSet?.commenters.Contains(actor.actorID) == true) StopDialog();
        // After the last line the talk is over, but its bubble is still there.
        else actor.talkBox.RemoveTalkBox();
    }

    IEnumerator<Wait> DialogAniSeq(Dialog.SetInfo set)
    {
        curTalkSet = set;
        turn.Enabled = true;
        while (!turn.HasCome) yield return Wait.NextFrame;
        foreach (var ment in set.mentIDs)
        {
            var line = Dialog.Get(ment)!;
            // Counts from the line before, not from its end: with a duration of 3 and a next delay
            // of 1, both bubbles overlap for 2 seconds.
            yield return Wait.Seconds(line.delay);
            // Looked up after the delay; a hunter not in battle is passed over, though his delay
            // has been waited.
            if (InBattle.GetValueOrDefault(line.hunterID) is Actor speaker)
                speaker.talkBox.CreateTalkBox(line.hunterID, StringTools.ToLang(line.talkLangID), line.duration, line.typingDelay);
        }
        (curTalkSet, curState) = (null, State.none);
        yield return Wait.Seconds(Dialog.Get(set.mentIDs[^1])!.duration);
        turn.Enabled = false;
    }

    static Dictionary<string, ITeamMember> InBattle => Logic_UserTeam.In.userTeam.inBattles;
}
