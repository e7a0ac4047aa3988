/*
 * Shows a won fight from the data of DunSuccess: Show hands the rewards to rewardItem before Begin
 * starts the hunters, and the spoils' animation waits for the callback given to Begin.
 */
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The result of a won fight in the temple: first the hunters appear, then the spoils.</summary>
public sealed class DungeonResultSuccess : DungeonResult
{
    RewardItem rewardItem;

    protected override void Build() => Build(Say("The floor is yours", "한 층을 돌파했습니다"), rewardItem = Part<RewardItem>());

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(DunSuccess.In, Show, param);
        SoundMan.In.PlayOneshot(SoundId.Win);
    }

    void Show(DunSuccess.Data data)
    {
        rewardItem.Setting(data.rewards, CloseBlind);
        Begin(data.hunters, data.autoCloseTime, data.onClose, () => rewardItem.StartAnim(0.1f));
    }

    /// <summary>
    /// The spoils' animation is started by this class, so it is stopped here too.
    /// </summary>
    protected override void OnClickSkip()
    {
        base.OnClickSkip();
        rewardItem.StopAnim();
    }
}
