/*
 * Shows the temple's preparation and passes the player's choices on. While open it follows
 * DungeonExpedition: Refresh keeps the latest Data and redraws from it, and the buttons call the
 * actions in that Data, whose effects return as another Refresh. OnOpen first clears what an
 * earlier visit may have left, and the camera is off until OnClose.
 */
using LanternMarch.Battle;
using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The temple's page: the player draws what he can win, picks a floor, and sends his hunters down.</summary>
public sealed partial class DungeonExploration : UIObject
{
    const int MaxMembers = Constant.RULES.MAX_DUN_MEMBER;

    DungeonExpedition.Data _data;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        ShowRule(false);
        // A page closed in the middle of a draw would otherwise open with its row enlarged and the
        // blind still over it.
        EndRolling();
        npc.SayInTurn([.. lines.Select(line => Say(line))]);
        Follow(DungeonExpedition.In, Refresh);
        Main.CamController?.SetCameraActive(false);
    }

    public override void OnClose()
    {
        Main.CamController?.SetCameraActive(true);
        base.OnClose();
    }

    void Refresh(DungeonExpedition.Data data)
    {
        _data = data;
        dunDropTicket.Refresh();
        dunTicket.Refresh();
        (txtBossName.Text, tmpLevel.Text, tmpStoneCount.Text) = (data.bossName, $"{data.lv} LV", $"X {data.minStone}~{data.maxStone}");
        objCharactor.Show(data.hunters, (HunterFace face, string hunter) =>
        {
            face.HasNoti = false;
            face.Size(76, 76).Show(hunter);
        });
        // Fills the line-up with empty places: 2 hunters of at most 5 would give Range(2, 3),
        // three places. Math.Max is needed because Range throws on a negative count.
        charactorBlinds.Show(Enumerable.Range(data.hunters.Count, Math.Max(0, MaxMembers - data.hunters.Count)),
            (ItemSlot slot, int _) => slot.Size(76, 76).ShowEmpty());
        // During a draw the slots belong to the routine, and showing the spoils here would stop
        // their flicker and give the result away.
        if (!isRolling) ShowSpoils();
        ShowButtons(isStartPossible: data is { hasReward: true, isDrawing: false, dunTicketCount: > 0 });
    }

    void ShowButtons(bool isStartPossible)
    {
        buttonReset.Interactable = _data.resetTicketCount > 0;
        var hasKey = _data.dunTicketCount > 0;
        // Not highlighted without a key: the spoils would have to wait for tomorrow.
        buttonReset.Kind = hasKey && !_data.hasReward ? ButtonKind.Primary : ButtonKind.Secondary;
        buttonReset.Does = _data.hasReward ? Say("Draw anew", "다시 뽑기") : Say("Draw", "뽑기");
        (buttonMinus.Interactable, buttonPlus.Interactable) = (_data.lv != 1, _data.lv < _data.maxLv);
        // A halo needs more than a usable button: it appears only if the fight could start as
        // well.
        glowMinus.Object.SetActive(buttonMinus.Interactable && isStartPossible);
        glowPlus.Object.SetActive(buttonPlus.Interactable && isStartPossible);
        buttonStart.Interactable = isStartPossible;
        // The missing key comes first, so nobody is told to draw spoils for a fight he can't enter
        // today. During a redraw the old spoils still count, and the button reads "Go down" though
        // it is disabled.
        buttonStart.Text = !hasKey ? Say("No key left today", "오늘은 열쇠가 없습니다")
            : !_data.hasReward ? Say("Draw spoils first", "전리품부터 뽑으세요")
            : Say("Go down", "내려가기");
    }

    /// <summary>
    /// No check of the range here: ShowButtons disables this button on floor 1, and the other one
    /// at maxLv.
    /// </summary>
    void OnMinusBtn() => _data.selectLv(_data.lv - 1);
    void OnPlusBtn() => _data.selectLv(_data.lv + 1);
    void OnStartBtn() => _data.onStart(_data.lv);

    void OnRuleBtn()
    {
        ShowRule(!objRule.IsActive);
        npc.React();
    }

    void ShowRule(bool isOn)
    {
        objRule.Object.SetActive(isOn);
        preparation.Object.SetActive(!isOn);
    }
}
