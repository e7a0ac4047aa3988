using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>
/// How a fight in the temple has ended. Those who fought appear one after the other; a touch shows all at once. After a while it leads back
/// by itself.
/// </summary>
public abstract class DungeonResult : UIObject
{
    Action leave = () => { };
    TimeCount timeCount;
    Button objBlind;

    protected HunterPortrait hunterPortrait { get; private set; }

    protected void Build(string title, Component content)
    {
        this.With(Veil(),
            PopupFrame(title, "dungeon").At(Align.Centre).With(Column(gap: 28, Align.Top).Padding(24, 16, 24, 8).With(
                hunterPortrait = Part<HunterPortrait>(),
                content,
                PrimaryButton(Say("Back", "돌아가기"), OnClickClose).Size(260, 60)
                    .Also<TextButton, AndroidBackReceiver>().Also<TextButton, TimeCount>(c => timeCount = c))),
            objBlind = Part<Button>(b => b.Sink = 0).Also<Button, TouchArea>().Fill());
        objBlind.Clicked += OnClickSkip;
    }

    /// <summary>Something else may appear after the hunters.</summary>
    protected void Begin(List<Sprite?> hunters, int autoCloseTime, Action leave, Action? next = null)
    {
        this.leave = leave;
        objBlind.Object.SetActive(true);
        hunterPortrait.Setting(hunters, CloseBlind);
        hunterPortrait.StartAnim(0.15f, next);
        timeCount.Setting(leave, autoCloseTime);
    }

    protected void CloseBlind() => objBlind.Object.SetActive(false);

    protected virtual void OnClickSkip()
    {
        CloseBlind();
        hunterPortrait.StopAnim();
    }

    void OnClickClose()
    {
        timeCount.StopTimer();
        leave();
    }
}
