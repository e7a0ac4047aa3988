using System.Numerics;

namespace LanternMarch.Battle;

partial class CameraController
{
    Routine? zoomCo;
    Tween? tweenZoom;

    /// <summary>Jumps to somebody, draws near for so many seconds, and goes back to the march.</summary>
    public void SetFocusObject(SceneObject target, Vector3 offset, float time, float zoomSize)
    {
        if (!_IsOn) return;
        zoomCo?.Stop();
        zoomCo = StartRoutine(Focus(target, offset, time, zoomSize));
    }

    IEnumerator<Wait> Focus(SceneObject target, Vector3 offset, float time, float zoomSize)
    {
        (_state, trackingTarget, shakeTime) = (CAMERA_STATE.FOCUSING, target, 0);
        Object.Position = Object.Position with { X = target.Position.X + offset.X, Y = target.Position.Y + offset.Y };
        Zoom(zoomSize, time * 0.05f);
        yield return Wait.Seconds(time * 0.6f);
        Zoom(_originalOrthoSize, time * 0.1f);
        yield return Wait.Seconds(time * 0.05f);
        _state = CAMERA_STATE.TRACKING;
        Object.Position = Object.Position with { Y = _startPos.Y };
    }

    void StopFocus()
    {
        zoomCo?.Stop();
        tweenZoom?.Kill();
        SetCamZoomSize(_originalOrthoSize);
    }

    void Zoom(float size, float seconds)
    {
        tweenZoom?.Kill();
        tweenZoom = Object.Animate(_ => _Cam.HalfHeight, (_, v) => _Cam.HalfHeight = v, size, seconds);
    }
}
