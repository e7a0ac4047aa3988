using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The health of a boss, from his coming into view to the end of the fight.</summary>
public sealed class Hp : Component
{
    Rect gauge;
    Bar slider;
    Label ratio;
    int shown;

    /// <summary>There from the start of each stage, whoever fights.</summary>
    public bool showOnStart { get; set; }

    protected override void Build() => this.Size(360, 20).With(gauge = Area().Fill().Hidden().With(
        slider = Bar("hp_enemy", 1, 360, thin: false),
        ratio = Label("100%", Theme.Text.Inked()).At(Align.Centre, 0, 1),
        Icon("boss", 40).At(Align.Left, -18)));

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.BOSS_APPEARED, OnBossAppeared);
        this.Hear<float>(Constant.EVENT.BOSS_DAMAGED, OnBossDamaged);
        this.Hear(Constant.EVENT.STAGE_START, OnStageStarted);
        this.Hear(Constant.EVENT.STAGE_END, OnStageFinished);
    }

    public void ShowGuage(bool isOn) => gauge.Object.SetActive(isOn);

    public void Set(float value, bool playAni)
    {
        StopAni();
        if (playAni) slider.GoTo(value);
        else slider.Value = value;
    }

    public void StopAni() => Tweens.Kill(slider);

    public void OnBossAppeared()
    {
        SoundMan.In.PlayOneshot(SoundId.Boss);
        if (!showOnStart) ShowFull();
    }

    public void OnBossDamaged(float value) => Set(value, playAni: true);

    public void OnStageStarted()
    {
        if (showOnStart) ShowFull();
    }

    public void OnStageFinished() => ShowGuage(false);

    protected override void LateUpdate()
    {
        var percent = (int)MathF.Round(slider.Value * 100);
        if (percent != shown) SetHpText(percent);
    }

    void SetHpText(int percent)
    {
        shown = percent;
        ratio.Text = $"{percent}%";
    }

    void ShowFull()
    {
        ShowGuage(true);
        Set(1, playAni: false);
    }
}
