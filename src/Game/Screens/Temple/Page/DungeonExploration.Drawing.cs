/*
 * Plays the draw of new spoils while the model waits for the backend. OnResetBtn brings the row
 * forward, lets the slots flicker and starts Reveal, which shows the weapons in turn once
 * isDrawing is false. A touch on the blind swaps Reveal for ShowAll, and both end in EndRolling.
 */
using LanternMarch.UI;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

// New spoils: the slots come forward and flicker until the answer is there, then show what was drawn, one after the other.
public sealed partial class DungeonExploration
{
    const float Large = 1.5f;

    Routine? revealing;

    bool isRolling => revealing is { IsRunning: true };

    void OnResetBtn()
    {
        npc.Say(Say("No peeking. I wrap them with my eyes closed, too.", "엿보지 마세요. 저도 눈 감고 포장해요."));
        objBlindSkip.Object.SetActive(true);
        objItemParent.Object.GetAdd<Sorting>().Order = 1;
        objItemParent.Object.Rect.ShiftTo(new(42, -90), 0.2f).Ease(Ease.OutQuad);
        objItemParent.Object.ScaleTo(Large, 0.2f).Ease(Ease.OutQuad);
        foreach (var item in items) item.Roll();
        // Started before the request, so that isRolling already holds when the model refreshes the
        // page and Refresh leaves the flickering slots alone.
        revealing = StartRoutine(Reveal());
        _data.onDropReset();
    }

    IEnumerator<Wait> Reveal()
    {
        // Also gives the request below time to raise isDrawing before it is first looked at.
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(() => !_data.isDrawing);
        for (var i = 0; i < items.Length; i++)
        {
            items[i].Show(_data.weapons.ElementAtOrDefault(i));
            yield return Wait.Seconds(i < items.Length - 1 ? 0.3f : 1);
        }
        EndRolling();
    }

    /// <summary>Shows all as soon as the answer is there.</summary>
    void OnSkip()
    {
        if (!isRolling) return;
        revealing!.Stop();
        // Takes the place of the stopped routine, so isRolling stays true while the answer is
        // awaited.
        revealing = StartRoutine(ShowAll());

        IEnumerator<Wait> ShowAll()
        {
            yield return Wait.For(() => !_data.isDrawing);
            EndRolling();
            ShowSpoils();
        }
    }

    void EndRolling()
    {
        objBlindSkip.Object.SetActive(false);
        Tweens.Kill(objItemParent.Object);
        objItemParent.Object.Rect.ShiftTo(default, 0.2f).Ease(Ease.OutQuad);
        objItemParent.Object.ScaleTo(1, 0.2f).Ease(Ease.OutQuad);
    }

    void ShowSpoils()
    {
        for (var i = 0; i < items.Length; i++) items[i].Show(_data.hasReward ? _data.weapons.ElementAtOrDefault(i) : null);
    }
}
