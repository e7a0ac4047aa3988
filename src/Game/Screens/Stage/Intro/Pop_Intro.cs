using LanternMarch.Battle;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The story that a new player sees first. An action that it is opened with runs when it is over.</summary>
public sealed class Pop_Intro : UIObject
{
    IntroAnim intro;
    Image fadeCover;
    Action? onClosed;

    protected override void Build()
    {
        this.With(
            intro = Part<IntroAnim>(),
            SecondaryButton(Say("Skip", "건너뛰기"), Close).Size(120, 44).At(Align.TopRight, 16, 16),
            fadeCover = Part<Image>(i => i.TakesTouches = false).Fill());
        intro.close += Close;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        onClosed = param as Action;
        Main.CamController?.SetCameraActive(false);
        SoundMan.In.HushSfx(true);
        SoundMan.In.PlayBgmFadeInOut(SoundId.March);
        fadeCover.Colour = Theme.Ink;
        fadeCover.FadeTo(0, 0.8f).Ease(Ease.InQuint);
        intro.Init();
    }

    public override void OnClose()
    {
        SoundMan.In.HushSfx(false);
        Main.CamController?.SetCameraActive(true);
        onClosed?.Invoke();
        base.OnClose();
    }

    /// <summary>Not the usual animation: the story fades in from the dark.</summary>
    public override void PlayOpenAni() { }
}
