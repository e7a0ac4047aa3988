using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

partial class CameraController
{
    /// <summary>How dark the place gets around whoever the picture turns to, and how fast.</summary>
    const float Dusk = 0.6f, DuskSeconds = 0.2f;

    Routine? zoomCo;
    Tween? tweenZoom;
    Image dusk;

    /// <summary>How much higher than usual it looks at him, in units.</summary>
    float rise;

    /// <summary>Turns to somebody and zooms in. After two thirds of the time, in seconds, it follows the march again.</summary>
    public void SetFocusObject(SceneObject target, Vector3 offset, float time, float zoomSize)
    {
        if (!_IsOn) return;
        ClearPicture(isOn: false);
        zoomCo?.Stop();
        zoomCo = StartRoutine(Focus(target, offset, time, zoomSize));
    }

    IEnumerator<Wait> Focus(SceneObject target, Vector3 offset, float time, float zoomSize)
    {
        (_state, trackingTarget, shakeTime) = (CAMERA_STATE.FOCUSING, target, 0);
        rise = target.Position.Y + offset.Y - _startPos.Y;
        Zoom(zoomSize, time * 0.05f);
        Darken(Dusk);
        yield return Wait.Seconds(time * 0.6f);
        Darken(0);
        Zoom(_originalOrthoSize, time * 0.1f);
        yield return Wait.Seconds(time * 0.05f);
        ClearPicture(isOn: false);
        _state = CAMERA_STATE.TRACKING;
    }

    void StopFocus()
    {
        zoomCo?.Stop();
        ClearPicture(isOn: false);
        tweenZoom?.Kill();
        SetCamZoomSize(_originalOrthoSize);
        Tweens.Kill(dusk);
        dusk.SetAlpha(0);
    }

    /// <summary>Behind the fighters and their light, and before the place.</summary>
    void HangDusk() => new SceneObject("Dusk", Object).Add<Canvas>(c => (c.Layer, c.Order) = (FightLook.Layer, FightLook.Dusk)).With(
        dusk = UI.Kit.Tint(UI.Theme.Ink.WithAlpha(0)).Fill());

    void Darken(float strength)
    {
        Tweens.Kill(dusk);
        dusk.FadeTo(strength, DuskSeconds);
    }

    void Zoom(float size, float seconds)
    {
        tweenZoom?.Kill();
        tweenZoom = Object.Animate(_ => _Cam.HalfHeight, (_, v) => _Cam.HalfHeight = v, size, seconds);
    }
}
