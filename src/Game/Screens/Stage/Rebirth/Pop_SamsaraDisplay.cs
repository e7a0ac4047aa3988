using System.Numerics;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// The animation of a rebirth: the picture grows dark around a turning wheel that draws in the souls, until the backend has answered. Then
/// the wheel opens, and behind it lies the result or, for a reserved rebirth, the next march.
/// </summary>
public sealed class Pop_SamsaraDisplay : UIObject
{
    const float Far = 0.2f, Near = 2.4f, Open = 14, OpenSeconds = 0.5f;

    bool isReserved, onResult;

    Image fader, light;
    SceneObject wheel;
    Opacity glow;

    protected override void Build()
    {
        this.With(fader = Part<Image>().Fill(), light = Ornament("halo").Size(900, 900), Part<StripEffect>(e =>
        {
            (e.Strip, e.Seconds) = (World.Current.Content.Sprites.Strip("rebirth_wheel"), float.PositiveInfinity);
            wheel = e.Object;
        }).Also<StripEffect, Particles>(p => p.Style = Bits.Gather("#B79BF0") with { Loops = true, Rate = 3, Life = 0.9f }));
        glow = wheel.Add<Opacity>();
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        (isReserved, onResult, fader.Colour) = ((bool)param!, false, Theme.Ink.WithAlpha(0));
        light.SetAlpha(0);
        wheel.SetActive(false);
        Hear(Constant.EVENT.SAMSARA_RESULT, () => onResult = true);
        StartRoutine(DisplayCo());
    }

    public override void OnClose()
    {
        Tweens.Kill(fader, complete: true);
        wheel.SetActive(false);
        base.OnClose();
    }

    IEnumerator<Wait> DisplayCo()
    {
        fader.FadeTo(1, 1.5f);
        yield return Wait.Seconds(0.25f);
        wheel.SetActive(true);
        glow.Value = 1;
        wheel.ScaleTo(Near, 2).From(new Vector3(Far)).Ease(Ease.OutCubic);
        light.FadeTo(0.9f, 2);
        SoundMan.In.PlayOneshot(SoundId.Rebirth);
        yield return Wait.Seconds(3 - OpenSeconds);
        yield return Wait.For(() => onResult);
        wheel.ScaleTo(Open, OpenSeconds).Ease(Ease.InCubic);
        glow.FadeTo(0, OpenSeconds).Ease(Ease.InQuad);
        yield return Wait.Seconds(OpenSeconds);
        // No wait may come between these calls: what opens may hide this screen, and so end this routine.
        if (isReserved) Logic_Network.In.RequestThemeStart(Logic_Samsara.In.ReserveTheme);
        else UIID.Pop_SamsaraResult.Open();
        Close();
    }
}
