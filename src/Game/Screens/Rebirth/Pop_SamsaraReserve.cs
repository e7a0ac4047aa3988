using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Logic_Samsara;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

/// <summary>
/// Sets a rebirth that comes by itself at a stage that the player has reached before, and the hell in which the march goes on. Opened with
/// the popup that it leads back to.
/// </summary>
public sealed partial class Pop_SamsaraReserve : UIObject
{
    Pop_Samsara pop_samsara;
    string selectedTheme = "";

    static UserDataCore Record => UserDataMan.data;

    int targetStage => (int)slider.Value;

    /// <summary>False once the run has reached the player's record: then there is no stage left to choose.</summary>
    bool HasChoice => slider.Least <= slider.Most;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        pop_samsara = (Pop_Samsara)param!;
        selectedTheme = nameof(THEME_TYPE.dosan);
        KeepAhead();
        slider.Value = slider.Least;
        Hear(Constant.EVENT.STAGE_START, KeepAhead);
        FollowRecord(ReserveValueChanged);
    }

    /// <summary>Offers only stages that the run has yet to reach: for any other, a rebirth now would already bring the same.</summary>
    void KeepAhead()
    {
        (slider.Least, slider.Most) = (Record.stageInfo.maxStage + 1, Record.stageInfo.GetMaxStage());
        (txt_curStage.Text, txt_maxStage.Text) = ($"{Record.stageInfo.maxStage}", $"{slider.Most}");
        ReserveValueChanged();
    }

    void ReserveValueChanged()
    {
        txt_reserveStage.Text = stageChoice.Appear(HasChoice)
            ? Say($"At stage {targetStage}", $"{targetStage}스테이지에서")
            : Say("This run has reached your record", "벌써 최고 기록까지 왔어요");
        txt_essence.Text = Brings(SAMSARA_KIND.x1);
        txt_essence2X.Text = Brings(SAMSARA_KIND.x2);
        var price = CalcSamsara2XJewelCost(targetStage);
        btn1x.Interactable = HasChoice;
        (btn2x.Text, btn2x.Interactable) = ($"{price:N0}", HasChoice && Record.asset.CheckEnough(AssetKind.jewel, price));
        reserveTickets.Amount = $"{Record.asset.samReserve:N0}";
        foreach (var slot in slots) slot.Show(slot.themeID == selectedTheme);
    }

    string Brings(SAMSARA_KIND kind) => HasChoice ? $"+ {GetSamsaraObtainEssence(kind, targetStage).InFull()}" : "-";

    void OnSelected(string theme)
    {
        selectedTheme = theme;
        ReserveValueChanged();
    }

    void Reserve(SAMSARA_KIND kind)
    {
        Logic_Samsara.In.SetReserve(kind, targetStage, selectedTheme);
        pop_samsara.Close();
        Close();
    }
}
