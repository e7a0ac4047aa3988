using LanternMarch.UI;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

/// <summary>
/// What the run that has just ended in a rebirth came to, and what it brought. From here the player goes to choose the next hell.
/// </summary>
public sealed partial class Pop_SamsaraResult : UIObject
{
    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Out of the dark behind the wheel. Made paler itself, the page would show its place through all that lies on it.
        UIFader.FadeOnce(isIn: true, Theme.Ink, 0.4f);
        Follow(UIData.SamsaraResult.In, RefreshUI);
        npc.SayInTurn([.. Enumerable.Range(0, 8).Select(line => Say(1001420 + 10 * line))]);
    }

    /// <summary>
    /// However the player closes the screen, he must choose a hell: the next run can't begin without. But he may have left the game, and the
    /// screen closed with it.
    /// </summary>
    public override void OnClose()
    {
        if (Logic_Samsara.In.isSamsaraProcessing && !IsDestroyed) UIID.Pan_ThemeSelect.Open();
        base.OnClose();
    }

    void RefreshUI(UIData.SamsaraResult.Data data)
    {
        txt_get_amount.Text = $"+ {data.obtainEssence.InFull()}";
        txt_curMaxStage.Text = $"{data.curMaxStage}";
        txt_maxStage.Text = $"{data.themeMaxStage}";
        txt_elapsedTime.Text = TimeTools.ToText(data.elapsedTime, 0);
        txt_offlineMaxStage.Text = $"{data.offlineMaxStage}";
        txt_minPerStage.Text = $"{data.offlineStagePerMin:0.0}";
        txt_offlineLimitEssence.Text = data.offlineLimitEssence.InFull();
        if (!objRankup.Appear(data.isRankedUp)) return;
        txtRankTitle.Text = $"{Say(1001520)}{data.curRank}";
        txtRankContent.Text = data.unlockContents.Count > 0
            ? Say("Now open: ", "새로 열린 것: ") + string.Join(", ", data.unlockContents)
            : Say("The dead step aside a little sooner.", "망자들이 조금 더 일찍 길을 비켜 줍니다.");
    }
}
