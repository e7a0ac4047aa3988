using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>
/// The way through the gate: the picture grows dark around a turning wheel until the backend has answered. Then the result opens or, for a
/// reserved rebirth, the next march begins.
/// </summary>
public sealed class Pop_SamsaraDisplay : UIObject
{
    bool isReserved, onResult;

    Image fader;
    StripEffect fxSamsara;

    protected override void Build() => this.With(
        fader = Part<Image>().Fill(),
        fxSamsara = Part<StripEffect>(e =>
        {
            (e.Strip, e.Seconds) = (World.Current.Content.Sprites.Strip("rebirth_wheel"), float.PositiveInfinity);
            e.Object.LocalScale = new Vector3(2.4f);
        }).Hidden());

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        (isReserved, onResult, fader.Colour) = ((bool)param!, false, Theme.Ink.WithAlpha(0));
        Hear(Constant.EVENT.SAMSARA_RESULT, () => onResult = true);
        StartRoutine(DisplayCo());
    }

    public override void OnClose()
    {
        Tweens.Kill(fader, complete: true);
        fxSamsara.Object.SetActive(false);
        base.OnClose();
    }

    IEnumerator<Wait> DisplayCo()
    {
        fader.FadeTo(1, 1.5f);
        yield return Wait.Seconds(0.25f);
        fxSamsara.Object.SetActive(true);
        SoundMan.In.PlayOneshot(SoundId.Rebirth);
        yield return Wait.Seconds(3);
        yield return Wait.For(() => onResult);
        // In one breath: what opens may hide this screen, and so end this routine.
        if (isReserved) Logic_Network.In.RequestThemeStart(Logic_Samsara.In.ReserveTheme);
        else UIID.Pop_SamsaraResult.Open();
        Close();
    }
}
