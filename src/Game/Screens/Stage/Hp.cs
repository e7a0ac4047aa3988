using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The health bar of a boss, from the moment when he appears to the end of the fight.</summary>
public sealed class Hp : Component
{
    const float EntranceSeconds = 0.4f, NameSeconds = 1.6f;

    /// <summary>The boss's name stands below his feet, since speech bubbles appear above him.</summary>
    const float NamePlace = 384;

    Rect gauge;
    Bar slider;
    Label ratio, name;
    int shown;

    /// <summary>Whose name is being shown.</summary>
    Actor? boss;

    /// <summary>Shows the bar from the start of each stage, also without a boss.</summary>
    public bool showOnStart { get; set; }

    protected override void Build() => this.Size(360, 20).With(gauge = Area().Fill().Hidden().With(
        slider = Bar("hp_enemy", 1, 360, thin: false),
        ratio = Label("100%", Theme.Text.Inked()).At(Align.Centre, 0, 1),
        Icon("boss", 40).At(Align.Left, -18),
        name = Label("", Theme.Moment.In(Theme.Lantern).Inked(4)).At(Align.Top, 0, NamePlace)));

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
        if (showOnStart) return;
        ShowFull();
        SayName();
    }

    /// <summary>Shows the boss's name in large letters as he appears, and only then: it would cover the fight.</summary>
    void SayName()
    {
        Tweens.Kill(name, complete: true);
        boss = StageMan.In.actors.Find(static actor => actor.isBoss);
        if (boss == null) return;
        name.Text = StringTools.ToLang(boss.Row.nameLangID);
        name.SetAlpha(1);
        name.Object.ScaleTo(1, EntranceSeconds).From(new Vector3(1.6f)).Ease(Ease.OutQuart);
        name.Sequence().Interval(NameSeconds).Append(name.FadeTo(0, EntranceSeconds)).OnDone(() => boss = null).Id(name);
    }

    public void OnBossDamaged(float value) => Set(value, playAni: true);

    public void OnStageStarted()
    {
        if (showOnStart) ShowFull();
    }

    public void OnStageFinished()
    {
        Tweens.Kill(name, complete: true);
        ShowGuage(false);
    }

    protected override void LateUpdate()
    {
        var percent = (int)MathF.Round(slider.Value * 100);
        if (percent != shown) SetHpText(percent);
        if (boss is { IsActive: true } && Camera.Main is { } camera) KeepNameBelow(boss, camera);
    }

    /// <summary>
    /// Also once the camera has turned back to the fight: below another fighter, it would be taken for his. So it leaves the picture with him.
    /// </summary>
    void KeepNameBelow(Actor boss, Camera camera)
    {
        var (place, edge) = ((boss.view.Position.X - camera.View.Centre.X) / camera.PixelSize, Canvas.ScreenSize.X / 2);
        var room = Math.Max(0, edge - name.Rect.Width * name.Object.LocalScale.X / 2);
        var beyond = place - Math.Clamp(place, -edge, edge);
        name.Rect.Shift = new Vector2(Math.Clamp(place, -room, room) + beyond, 0);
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
