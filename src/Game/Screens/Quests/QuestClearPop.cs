using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIQuest;

/// <summary>Shows what a quest has brought. Nothing opens it yet, so nothing fills it.</summary>
public sealed class QuestClearPop : UIObject
{
    public Image imgItem { get; private set; }
    public Label tmpCount { get; private set; }

    protected override void Build() => this.With(PopupFrame(Say("Quest done", "할 일 완료"), "quest", Close).With(
        imgItem = Picture(null, 96),
        tmpCount = Label("", Theme.Name)));
}
