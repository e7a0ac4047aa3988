using System.Numerics;

namespace LanternMarch.Battle;

public enum CAMERA_STATE { NONE = 0, TRACKING = 1, DRAGGING = 2, FOCUSING = 3, SHAKING = 4 }

/// <summary>
/// Follows the march along the field, lets the player look ahead, and turns to bosses and to hunters who use skills. The camera itself
/// hangs below and trembles there, so that a shake never holds up the following.
/// </summary>
public sealed partial class CameraController : Component
{
    /// <summary>Half the height of the picture, in units, while it isn't zoomed.</summary>
    const float _originalOrthoSize = 4.5f;

    /// <summary>Seconds in which it catches up, at speed 1. With less, the picture jerks whenever another hunter is the foremost.</summary>
    const float SmoothTime = 0.6f;

    /// <summary>The same while it turns to somebody. He may leap across the field.</summary>
    const float DashTime = 0.1f;

    CAMERA_STATE _state;
    Vector3 _startPos, trackingOffset;
    SceneObject? trackingTarget;
    float _velocity, climb;
    bool _IsOn = true;
    int coveredBy;

    public Camera _Cam { get; private set; }

    protected override void Build()
    {
        _Cam = new SceneObject("Lens", Object).Add<Camera>();
        TakeDrags();
        HangDusk();
        // On an object of its own: a Turn that makes room hides its object, and the dusk must stay.
        bossMoment = new SceneObject("Boss", Object).Add<UI.Turn>(t => (t.Importance, t.Enabled) = (UI.Importance.Boss, false));
    }

    protected override void Awake() => Main.CamController = this;
    protected override void OnEnable() => WatchForBosses();

    /// <summary>Its y while it neither shakes nor looks at somebody.</summary>
    public float UsualHeight => _startPos.Y;

    public void CameraInit(CAMERA_STATE state, Vector3 startPos, SceneObject? target, Vector3 offset)
    {
        (_state, _startPos, trackingOffset, trackingTarget) = (state, startPos, offset, target);
        MoveToStartPosition();
    }

    /// <summary>Begins anew, whatever it was turned to.</summary>
    public void MoveToStartPosition()
    {
        StopFocus();
        (Object.Position, _velocity, climb) = (_startPos, 0, 0);
    }

    /// <summary>Whether the last picture showed the field: another screen may have hidden it.</summary>
    public bool HasShownField { get; private set; }

    /// <summary>Off, the field is hidden while the fight goes on. Several screens may hide it: the last to close shows it again.</summary>
    public void SetCameraActive(bool on)
    {
        coveredBy = Math.Max(0, coveredBy + (on ? -1 : 1));
        _IsOn = coveredBy == 0;
        StageMan.In.Object.GetAdd<Opacity>().Value = _IsOn ? 1 : 0;
    }

    public void SetCamZoomSize(float size) => _Cam.HalfHeight = size;

    /// <summary>Whom to follow, and how far ahead of him to look.</summary>
    public void SetTarget(SceneObject target, float ahead = 0)
    {
        if (_state != CAMERA_STATE.FOCUSING) (trackingTarget, trackingOffset.X) = (target, ahead);
    }

    public CAMERA_STATE GetState() => _state;
    public void SetState(CAMERA_STATE state) => _state = state;

    public void ResetCamera()
    {
        SetCamZoomSize(_originalOrthoSize);
        (_state, trackingTarget) = (CAMERA_STATE.NONE, null);
        Object.Position = Object.Position with { X = 0 };
    }

    protected override void LateUpdate()
    {
        HasShownField = _IsOn;
        Tremble();
        var (at, height) = (Object.Position, _startPos.Y + (_state == CAMERA_STATE.FOCUSING ? rise : 0));
        if (trackingTarget.Alive()) at.X = Follow(trackingTarget, at.X);
        Object.Position = at with { Y = Smooth(at.Y, height, DashTime, ref climb) };
    }

    /// <summary>The next x of the camera, from the present one.</summary>
    float Follow(SceneObject target, float x) => _state switch
    {
        // Once he is gone, it stays.
        CAMERA_STATE.FOCUSING when target.IsActive => Smooth(x, target.Position.X, DashTime, ref _velocity),
        CAMERA_STATE.TRACKING when GTimer.speed > 0 =>
            Smooth(x, target.Position.X + trackingOffset.X, SmoothTime / GTimer.speed, ref _velocity),
        CAMERA_STATE.DRAGGING => Drag(x),
        _ => x,
    };

    /// <summary>Critically damped.</summary>
    static float Smooth(float x, float goal, float seconds, ref float velocity)
    {
        var pull = 2 / seconds;
        var part = pull * Time.Delta;
        var slow = 1 / (1 + part + 0.48f * part * part + 0.235f * part * part * part);
        var away = x - goal;
        var step = (velocity + pull * away) * Time.Delta;
        velocity = (velocity - pull * step) * slow;
        return goal + (away + step) * slow;
    }
}
