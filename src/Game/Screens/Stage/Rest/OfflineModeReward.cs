using System.Numerics;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The record keeper counts what the hunters found while the player was away, and sells the same once more.</summary>
public sealed partial class OfflineModeReward : UIObject
{
    UIData.OfflineMode.Data _data;
    bool isOnInfoBaloon;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.OfflineMode.In, RefreshUI, param);
        ShowInfoBaloon(false);
    }

    void RefreshUI(UIData.OfflineMode.Data data)
    {
        _data = data;
        away.Text = TellTime(data.seconds / 60);
        txtBeforeStage.Text = data.afterStage > data.beforeStage
            ? Say($"They walked on, from stage {data.beforeStage} to {data.afterStage}.",
                $"그사이 {data.beforeStage}에서 {data.afterStage}스테이지까지 걸었어요.")
            : Say("All are well, and they saved every soul for you.", "모두 무사해요. 모은 영혼도 고스란히 남겨 뒀어요.");
        var leadsFurther = data.afterStage2X > data.afterStage;
        plain.Show(leadsFurther ? data.afterStage : null, data.getCoin);
        twice.Show(leadsFurther ? data.afterStage2X : null, data.getCoin2X);
        (btn.Text, btn.Interactable) = ($"{data.cost2XJewel}", data.jewel >= data.cost2XJewel);
        var isAtLimit = data.afterStage >= data.offlineLimitStage;
        objLimit.Object.SetActive(isAtLimit && Logic_Samsara.IsSamPossibleStage(0));
        limit1.Object.SetActive(!isAtLimit);
        limit1.Text = Say(1004120, data.offlineLimitStage);
        objBoxParent.Show(data.boxes.Where(box => box.count > 0), (ItemSlot slot, UIData.OfflineMode.BoxInfo box) => ShowBox(slot, box));
    }

    static string TellTime(int minutes) => minutes switch
    {
        < 60 => Say($"{minutes} minutes went by.", $"{minutes}분이 지났어요."),
        < 120 => Say("An hour went by.", "한 시간이 지났어요."),
        _ => Say($"{minutes / 60} hours went by.", $"{minutes / 60}시간이 지났어요."),
    };

    static void ShowBox(ItemSlot slot, UIData.OfflineMode.BoxInfo box)
    {
        slot.Show(box.sprite, box.grade);
        slot.Corner = $"{box.count}";
    }

    public void OnClickReceive()
    {
        _data.onReceived();
        Close();
    }

    /// <summary>However the popup is closed, the events come next, if the day's gift still waits there.</summary>
    public override void Close()
    {
        if (IsOpened()) _data.onClosed();
        base.Close();
    }

    /// <summary>Doesn't open the events: the march begins anew after this purchase, and would close it.</summary>
    public void OnCLick2xReward()
    {
        _data.buy2Xreward();
        base.Close();
    }

    public void OnClickNPC() => ShowInfoBaloon(!isOnInfoBaloon);

    /// <summary>
    /// The bubble disappears by itself after a while. The next touch of the record keeper then still counts as one that closes it.
    /// </summary>
    void ShowInfoBaloon(bool isOn)
    {
        isOnInfoBaloon = isOn;
        var balloon = infoBaloon.Object;
        Tweens.Kill(balloon);
        balloon.SetActive(isOn);
        if (!isOn) return;
        balloon.LocalScale = Vector3.Zero;
        balloon.Sequence()
            .Append(balloon.ScaleTo(1, 0.3f).Ease(Ease.OutElastic))
            .Interval(10)
            .Append(balloon.ScaleTo(0, 0.2f).Ease(Ease.InBack))
            .Call(() => balloon.SetActive(false)).Id(balloon);
    }
}
