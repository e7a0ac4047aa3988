using System.Numerics;

namespace LanternMarch.Battle;

partial class CameraController
{
    Routine? zoomCo;
    Tween? tweenZoom;

    // What it turned away from, how much it rises on the way, how large the picture gets, and how much of the way is done.
    float leftAt, rise, nearest, arrived;

    /// <summary>Dashes to somebody, draws near for so many seconds, and goes back to the march.</summary>
    public void SetFocusObject(SceneObject target, Vector3 offset, float time, float zoomSize)
    {
        if (!_IsOn) return;
        zoomCo?.Stop();
        zoomCo = StartRoutine(Focus(target, offset, time, zoomSize));
    }

    IEnumerator<Wait> Focus(SceneObject target, Vector3 offset, float time, float zoomSize)
    {
        (_state, trackingTarget, shakeTime) = (CAMERA_STATE.FOCUSING, target, 0);
        (leftAt, rise, nearest, arrived) = (Object.Position.X, target.Position.Y + offset.Y - _startPos.Y, zoomSize, 0);
        Zoom(zoomSize, time * 0.05f);
        yield return Wait.Seconds(time * 0.6f);
        Zoom(_originalOrthoSize, time * 0.1f);
        yield return Wait.Seconds(time * 0.05f);
        _state = CAMERA_STATE.TRACKING;
    }

    /// <summary>Which part of the whole way the picture has drawn near.</summary>
    float Nearness => nearest == 0 ? 0 : (_originalOrthoSize - _Cam.HalfHeight) / (_originalOrthoSize - nearest);

    /// <summary>There with the zoom, and with him from then on.</summary>
    float Dash(float x)
    {
        arrived = Math.Max(arrived, Nearness);
        return leftAt + (x - leftAt) * arrived;
    }

    void StopFocus()
    {
        zoomCo?.Stop();
        tweenZoom?.Kill();
        SetCamZoomSize(_originalOrthoSize);
        nearest = 0;
    }

    void Zoom(float size, float seconds)
    {
        tweenZoom?.Kill();
        tweenZoom = Object.Animate(_ => _Cam.HalfHeight, (_, v) => _Cam.HalfHeight = v, size, seconds);
    }
}
