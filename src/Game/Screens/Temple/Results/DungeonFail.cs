/*
 * Shows a defeat with the means of DungeonResult: Build supplies title and text, and OnOpen passes
 * the Data of DunFail to Begin, which starts the portraits and the countdown.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The result of a lost fight in the temple.</summary>
public sealed class DungeonFail : DungeonResult
{
    protected override void Build()
    {
        Build(Say("Not today", "오늘은 여기까지"), Label(Say(
            "The master of the floor yawns. The spoils stay where they are, and so does your key.",
            "층의 주인이 하품을 합니다. 전리품도 열쇠도 그대로 있습니다."), Theme.Speech).Width(560).Aligned(Align.Top));
        // Only after Build, which creates the row, and before Begin, which draws the portraits
        // with it.
        hunterPortrait.IsGrey = true;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(DunFail.In, data => Begin(data.hunters, data.autoCloseTime, data.onClose));
    }
}
