/*
 * Adds the boss's name, health bar and percentage to the fight screen. Update reads them from
 * Logic_GameDun each time instead of waiting for an event, while a glow around the bar pulses from
 * OnOpen to OnClose.
 */
using LanternMarch.UI;
using LanternMarch.UIStage;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The screen of a fight in the temple, with the health of the boss.</summary>
public sealed class Pan_StageDun : FightScreen
{
    const float BarWidth = 480;

    Bar bossHPSlider;
    Label txtBossName, txtBossHPPercent;
    Image glow;
    Tween? bossGlowTween;

    static Logic_GameDun Rule => Logic_GameDun.In;

    protected override IFight Fight => Rule;
    protected override float ClockTop => 74;

    protected override Component BuildOthers() => Area().With(
        txtBossName = Label("", Theme.Name.Inked()).At(Align.Top, 0, 14),
        glow = Ornament("selected_glow").Size(BarWidth + 24, 44).At(Align.Top, 0, 36),
        bossHPSlider = Bar("hp_enemy", 1, BarWidth, thin: false).At(Align.Top, 0, 48),
        txtBossHPPercent = Label("", Theme.Text.Inked()).Width(90).At(Align.Top, BarWidth / 2 + 58, 47));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The tween killed by the last OnClose may have left the glow half faded, so it starts
        // from full colour.
        glow.Colour = Colour.White;
        bossGlowTween = glow.FadeTo(0, 2).Loop(yoyo: true);
    }

    public override void OnClose()
    {
        bossGlowTween?.Kill();
        base.OnClose();
    }

    protected override void Update()
    {
        base.Update();
        // A fraction: 0.5 fills half of the bar and is written as 50.00 %.
        var share = Rule.GetBossHpRaito();
        (txtBossName.Text, bossHPSlider.Value) = (Rule.GetBossName(), share);
        txtBossHPPercent.Text = $"{share * 100:f2} %";
    }
}
