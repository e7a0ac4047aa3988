using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UIStage;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>A floor was lost, and nobody goes on.</summary>
public sealed class DungeonFail : DungeonResult
{
    Label lesson;

    protected override void Build()
    {
        Build(Say("Not today", "오늘은 여기까지"), Column(gap: 12, Align.Top).With(
            Label(Say(
                "The master of the floor yawns. The spoils stay where they are, and so does your key.",
                "층의 주인이 하품을 합니다. 전리품도 열쇠도 그대로 있습니다."), Theme.Speech).Width(560).Aligned(Align.Top),
            lesson = Label("", Theme.Text.In(Theme.Lantern))));
        hunterPortrait.IsGrey = true;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        lesson.Text = Lesson.OfTemple();
        Follow(DunFail.In, data => Begin(data.hunters, data.autoCloseTime, data.onClose));
    }
}
