/*
 * Shows a light on a button while the game's logic names this component's help as what helps. It
 * is compared anew when the component is enabled, when a stage starts and when the fever changes
 * state.
 */
using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Lights the button of what would help a march that doesn't get on.</summary>
public sealed class HelpLight : Component
{
    Image light;

    public Help help { get; set; }

    protected override void Build()
    {
        light = Ornament("list_row_on").Fill(1, -3, 1, -5).Hidden();
        this.With(light);
        // First among its siblings, so that it lies behind the button's picture and name.
        light.Object.SiblingIndex = 0;
    }

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.STAGE_START, Refresh);
        this.Hear<Logic_Fever.FeverState>(Constant.EVENT.FEVER_STATE_CHANGE, _ => Refresh());
        Refresh();
    }

    void Refresh() => light.Object.SetActive(Logic_GameNormalPlay.In.WhatHelps == help);
}
