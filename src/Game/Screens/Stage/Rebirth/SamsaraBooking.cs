/*
 * Shows on a pill how far the march is from the stage of a reserved rebirth. Pan_Stage switches
 * the object on or off and then calls Activate, which fills the labels; later stage starts refill
 * them.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>How many stages are left to the reserved rebirth, and whether its essence is doubled.</summary>
public sealed class SamsaraBooking : Component
{
    Label obj_2x, txt_leftStage;

    protected override void Build()
    {
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Sprite("counter_pill"), false));
        this.Size(196, 36).With(
            Icon("rebirth", 40).At(Align.Left, -14),
            txt_leftStage = Label("", Theme.Text).At(Align.Left, 32),
            obj_2x = Label("2x", Theme.Text.In(Theme.Lantern)).At(Align.Right, 16));
    }

    /// <summary>
    /// Only listens: the first text comes from Activate.
    /// </summary>
    protected override void OnEnable() => this.Hear(Constant.EVENT.STAGE_START, _RefreshUI);

    public void Activate(bool isOn)
    {
        if (isOn) _RefreshUI();
    }

    void _RefreshUI()
    {
        obj_2x.Object.SetActive(Logic_Samsara.In.IsDoubleReserved);
        // Reserved for stage 120 and now at 95, the text gets 25.
        txt_leftStage.Text = Say(1000200, Logic_Samsara.In.ReserveStage - UserDataMan.data.stageInfo.stage);
    }
}
