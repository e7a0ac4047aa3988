using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

partial class CameraController : IHearDrag
{
    const float dragSpeed = 15;

    /// <summary>A touch that strays no farther to the side, in reference pixels, is still a press.</summary>
    const float dragThreshold = 10;

    /// <summary>How far the player can look, in units.</summary>
    const float Leftmost = -20, Rightmost = 80;

    /// <summary>How far the pointer is from where it went down, as a share of the picture's width.</summary>
    float held;

    /// <summary>Takes drags on an area below the whole interface, so that buttons and lists don't move the camera.</summary>
    void TakeDrags() => new SceneObject("Ground", Object).Add<Canvas>(c => (c.Layer, c.Order) = ("UI_0", -10)).With(Part<TouchArea>().Fill());

    public bool TakesDrag(Vector2 way) => MathF.Abs(ShareOf(way)) * Canvas.ScreenSize.X > dragThreshold;

    public void OnDragStart(Touch touch)
    {
        if (_IsOn && _state != CAMERA_STATE.FOCUSING) _state = CAMERA_STATE.DRAGGING;
    }

    public void OnDrag(Touch touch) => held = ShareOf(touch.Way);

    float ShareOf(Vector2 way) => way.X / _Cam.View.Size.X;

    public void OnDragEnd(Touch touch)
    {
        held = 0;
        if (_state == CAMERA_STATE.DRAGGING) _state = CAMERA_STATE.TRACKING;
    }

    /// <summary>Goes on for as long as the pointer is held away, and the faster the farther.</summary>
    float Drag(float x)
    {
        _velocity = -held * dragSpeed * GTimer.deltaTime;
        return Math.Clamp(x + _velocity, Leftmost, Rightmost);
    }
}
