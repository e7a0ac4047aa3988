/*
 * Compares the present stage with the one last seen while the stage screen was watched. Covered
 * frames only set wasCovered and leave seen untouched; the first watched frame after them
 * compares, then stores both anew.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Tells a player who comes back from a window that the march was driven back behind it.</summary>
public sealed class UnseenDefeat : Component
{
    bool wasCovered;
    (string Hell, int Rebirths, int Stage) seen;

    protected override void Update()
    {
        if (!Pan_Stage.IsWatched)
        {
            wasCovered = true;
            return;
        }
        var (run, rebirths) = (UserDataMan.data.stageInfo, UserDataMan.data.playInfo.totalSamCount);
        // Hell and rebirths must match, since a new run also starts at a lower stage. Seen at 40
        // and now at 35 in the same run gives the message.
        if (wasCovered && run.stage < seen.Stage && (run.theme, rebirths) == (seen.Hell, seen.Rebirths))
            ShortMsg.Show(Say($"Driven back to stage {run.stage}", $"{run.stage}스테이지로 밀려났어요"),
                Say("The fight went on while you were busy.", "다른 일을 보는 동안에도 싸움은 계속됐어요."));
        (wasCovered, seen) = (false, (run.theme, rebirths, run.stage));
    }
}
